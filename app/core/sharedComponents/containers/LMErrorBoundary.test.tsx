import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { recordFatalError } from '#/core/errors/recordFatalError';
import { setLocale } from '#/core/i18n/locale';
import { LMErrorBoundary } from './LMErrorBoundary';

jest.mock('#/core/errors/recordFatalError', () => ({ recordFatalError: jest.fn() }));

beforeAll(() => setLocale('en-US'));
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

const Failing = ({ thrown }: { thrown: unknown }) => {
  throw thrown;
};

it.each([
  ['an error', new Error('no card')],
  ['an error that is sealed', Object.freeze(new Error('no card'))],
  ['a text', 'no card'],
])('reports %s and keeps what stands beside it', (_, thrown) => {
  render(
    <>
      <LMErrorBoundary>
        <Failing thrown={thrown} />
      </LMErrorBoundary>
      <Text>neighbour</Text>
    </>,
  );
  screen.getByText("We're really sorry...");
  screen.getByText('neighbour');
  expect(recordFatalError).toHaveBeenCalledTimes(1);
  expect(jest.mocked(recordFatalError).mock.calls[0][0]).toMatchObject({
    message: 'no card',
    componentInfo: { componentStack: expect.stringContaining('LMErrorBoundary') },
  });
});

it('lets a section with an empty fallback disappear', () => {
  render(
    <LMErrorBoundary fallback={null}>
      <Failing thrown={new Error('no card')} />
    </LMErrorBoundary>,
  );
  expect(screen.toJSON()).toBeNull();
});
