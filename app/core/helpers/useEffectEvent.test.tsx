import { render } from '@testing-library/react-native';
import { memo, useEffect } from 'react';

import { useEffectEvent } from './useEffectEvent';

it('calls the latest closure inside a memo component', () => {
  const seen: string[] = [];
  const Row = memo(function Row({ id, place }: { id: string; place: string }) {
    const report = useEffectEvent(() => seen.push(place));
    useEffect(() => void report(), [id]);
    return null;
  });
  const screen = render(<Row id="ad 1" place="first" />);
  screen.rerender(<Row id="ad 1" place="second" />);
  screen.rerender(<Row id="ad 2" place="third" />);
  expect(seen).toEqual(['first', 'third']);
});
