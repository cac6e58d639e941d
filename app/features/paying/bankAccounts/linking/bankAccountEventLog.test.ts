import { amplitudeClient } from '#/core/analytics/facade';
import { bankAccountEventLog } from './bankAccountEventLog';

test('only known steps are reported, and only an error with its metadata', () => {
  const plain = jest.spyOn(amplitudeClient, 'logEvent');
  const withProps = jest.spyOn(amplitudeClient, 'logEventWithProps');
  const metadata = { errorCode: 'BANK_UNREACHABLE' };

  for (const eventName of ['SUBMIT_CREDENTIALS', 'ERROR', 'UNHEARD_OF', 'constructor']) {
    bankAccountEventLog({ eventName, metadata });
  }
  bankAccountEventLog();

  expect(plain.mock.calls).toEqual([['Entered Credentials In Plaid Link Flow']]);
  expect(withProps.mock.calls).toEqual([
    ['Viewed Link Bank Account Error Page', { error: metadata }],
  ]);
});
