import { getCreditCheckConsent } from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { call, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getUserHasConsented } from './consentRecord';

/** Doesn't wait for the answer. */
export function* askForCreditConsentAfterLogin(): Saga {
  if (!(yield* select(getCreditCheckConsent)) || (yield* call(getUserHasConsented))) return;
  NavigationService.navigate('creditCheckBottomSheet', { channel: 'MOBILE_LOGIN' });
}
