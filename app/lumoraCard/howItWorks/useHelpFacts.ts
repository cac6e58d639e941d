/*
 * Gathers from the store all that the how-it-works page needs to choose its wording. The flags and
 * the country select the texts, while the values fill the placeholders inside them. The selectors
 * are hooks called while the object is built, so none of them may become conditional.
 */
import { getCountryCode } from '../../consumer/selectors';
import { getEnableChangePin, getIsDirectToWalletEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '../../membership/activeMemberSelectors';
import { useAppSelector } from '../../state/hooks';
import { getIsLumoraCardAdded, getWalletProviderFriendlyName } from '../selectors';

/**
 * Derived from the hook, so a new fact reaches the type without a second edit.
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
