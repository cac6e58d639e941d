import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { KestroLoadingErrorContainer } from './KestroLoadingErrorContainer';

const draw = (data: string | undefined, error?: string) =>
  render(
    <KestroLoadingErrorContainer
      data={data}
      error={error}
      render={text => <Text>{text}</Text>}
      renderError={failure => <Text>{String(failure)}</Text>}
      renderLoadingIndicator={() => <Text>loading</Text>}
    />,
  );

test.each([
  { data: 'data', error: 'error', shown: 'error' },
  { data: 'data', error: undefined, shown: 'data' },
  { data: undefined, error: undefined, shown: 'loading' },
])('with $data and $error it shows $shown', ({ data, error, shown }) => {
  draw(data, error);
  expect(screen.getByText(/./)).toHaveTextContent(shown);
});

test('has an error text and a spinner of its own', () => {
  const { rerender } = render(<KestroLoadingErrorContainer render={() => null} />);
  expect(screen.getByTestId('loadingIndicator')).toBeTruthy();
  rerender(<KestroLoadingErrorContainer error="x" render={() => null} />);
  expect(screen.getByText(/./)).toBeTruthy();
});
