import { getCreditCheckConsent } from '../../featureFlags/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { call, select } from '../../state/effects';
import type { Saga } from '../../state/types';
import { getUserHasConsented } from './consentRecord';

/** After a log-in. Doesn't wait for the answer. */
export function* askForCreditCheckConsent(): Saga {
  if (!(yield* select(getCreditCheckConsent)) || (yield* call(getUserHasConsented))) return;
  NavigationService.navigate('creditCheckBottomSheet', { channel: 'MOBILE_LOGIN' });
}
