import { UNLINKED_TOAST_ID } from '#/core/constants/bankAccounts';
import { t } from '#/core/i18n/I18n';
import type { navigateToRouteRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOnShow } from '#/core/navigation/presence';
import { removeToast, showToast } from '#/core/sharedComponents/toast/actions';
import { TOAST_DURATION, type ToastMessage } from '#/core/sharedComponents/toast/types';
import { put, select } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { isUnlinked } from './records';
import { getHasUnlinkedAccount } from './selectors';
import type { BankAccountRecord } from './types';

/** They tell of a broken link by themselves. */
const WARNING_SCREENS = ['paymentMethods', 'updateBankAccountBottomSheet'] as const;

export const unlinkedToast = (postion: ToastMessage['postion'], onCtaPress: () => void) =>
  showToast({
    type: 'FAILURE',
    id: UNLINKED_TOAST_ID,
    content: t('bankAccount.error.unlinked.header'),
    ctaText: t('bankAccount.error.unlinked.cta'),
    postion,
    duration: TOAST_DURATION.INDEFINITE,
    onCtaPress,
  });

const showPaymentMethods = () => {
  NavigationService.navigate('profile');
  NavigationService.navigate('paymentMethods');
};

/** Warns of each broken link once: not of those that the list before had. */
export function* doWarnOfUnlinked(before: BankAccountRecord[], now: BankAccountRecord[]): Saga {
  const knownIds = new Set(before.filter(isUnlinked).map(({ id }) => id));
  const isNew = now.some(account => isUnlinked(account) && !knownIds.has(account.id));
  if (isNew && !isOnShow(...WARNING_SCREENS)) {
    yield* put(unlinkedToast('BOTTOM', showPaymentMethods));
  }
}

/** What the warning leads to needs no warning. */
export function* doFollowUnlinkedToast({
  payload,
}: ReturnType<typeof navigateToRouteRoutine.trigger>): Saga {
  if (WARNING_SCREENS.some(name => name === payload.route)) {
    yield* put(removeToast(UNLINKED_TOAST_ID));
  }
}

/** The warning has no time limit: it would outlast what it warns of. */
export function* doWithdrawUnlinkedToast(): Saga {
  if (!(yield* select(getHasUnlinkedAccount))) yield* put(removeToast(UNLINKED_TOAST_ID));
}
