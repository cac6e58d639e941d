import { getMembershipWaitlistEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION } from '#/core/sharedComponents/toast/types';
import { put, select } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { getMembershipStatus } from '../actions';
import { getMembershipEnabled } from '../selectors';

/**
 * Both notices lead into the membership, which not every country has. Who is on its waitlist isn't known yet when a
 * message starts the app.
 */
const getMayHaveMembership = (state: RootState) =>
  getMembershipEnabled(state) || getMembershipWaitlistEnabled(state);

export function* doMembershipPaymentApproved(): Saga {
  if (!(yield* select(getMayHaveMembership))) return;
  yield* put(getMembershipStatus());
  yield* put(
    showToast({
      type: 'DEFAULT',
      duration: TOAST_DURATION.INDEFINITE,
      content: t('membership.billingNotification.approved.text'),
      ctaText: t('membership.billingNotification.approved.label'),
      onCtaPress: () => NavigationService.navigate('membershipConfirmation'),
    }),
  );
}

export function* doMembershipPaymentDeclined(): Saga {
  if (!(yield* select(getMayHaveMembership))) return;
  yield* put(getMembershipStatus());
  yield* put(
    showToast({
      type: 'FAILURE',
      duration: TOAST_DURATION.INDEFINITE,
      content: t('membership.billingNotification.declined.text'),
      ctaText: t('membership.billingNotification.declined.label'),
      onCtaPress: () => NavigationService.navigate('membershipConfirmPurchase'),
    }),
  );
}
