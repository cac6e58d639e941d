import { render } from '@testing-library/react-native';
import { createRef } from 'react';
import { UIManager } from 'react-native';

import type { FormFillHandle } from './formFillView.types';

// The web view draws the view that its configuration names.
jest.mock('./webView', () => ({
  WebView: ({ nativeConfig }: { nativeConfig: { component: React.FC; props: object } }) => (
    <nativeConfig.component {...nativeConfig.props} />
  ),
}));

test('the view gets its commands by name: it has no table of numbers for them', () => {
  jest.spyOn(UIManager, 'hasViewManagerConfig').mockReturnValue(true);
  jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue({} as never);
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockReturnValue();
  const { FormFillView } =
    jest.requireActual<typeof import('./formFillView')>('./formFillView.tsx');

  const browser = createRef<FormFillHandle>();
  render(<FormFillView ref={browser} source={{ uri: 'https://shop.example/' }} />);
  browser.current!.goBack();
  browser.current!.triggerFormFill({ email: 'jo@example.com' });
  expect(send.mock.calls.map(([, ...command]) => command)).toEqual([
    ['goBack', []],
    ['triggerFormFill', [{ email: 'jo@example.com' }]],
  ]);
});
