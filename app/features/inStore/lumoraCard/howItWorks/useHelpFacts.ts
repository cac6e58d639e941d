/*
 * Gathers from the store the country, card, membership and flag state that the help page depends
 * on, together with the values filled into its texts. The page calls it once and passes the result
 * on, so the introduction and the sections agree.
 */
import { getEnableChangePin, getIsDirectToWalletEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '#/features/rewards/membership/activeMemberSelectors';
import { getIsLumoraCardAdded, getWalletProviderFriendlyName } from '../selectors';

/**
 * Derived from the hook, so a fact added there is typed for its consumers without a second edit.
 */
export type HelpFacts = ReturnType<typeof useHelpFacts>;

/** What decides the page's wording, and the values of its texts. */
export const useHelpFacts = () => ({
  country: useAppSelector(getCountryCode),
  isCardAdded: useAppSelector(getIsLumoraCardAdded),
  isMember: useAppSelector(getShouldShowMemberActive),
  isDirectToWallet: useAppSelector(getIsDirectToWalletEnabled),
  canChangePin: useAppSelector(getEnableChangePin),
  values: {
    activeLMCardName: useAppSelector(getActiveLumoraCardName),
    walletName: useAppSelector(getWalletProviderFriendlyName),
    repayment: t('repayment'),
    tabName: t('tabBar.inStore'),
  },
});
