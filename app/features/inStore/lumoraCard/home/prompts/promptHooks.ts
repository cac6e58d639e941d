import {
  getCardLinkedOffersEnabled,
  getEnableChangePin,
  getIsCashbackComingSoonPromptEnabled,
  getIsInStoreMembershipSignupEnabled,
  getIsSamsungPayEnabled,
} from '#/core/featureFlags/selectors';
import { isAndroid } from '#/core/helpers/platform';
import { getLocationPermissionAllowed } from '#/features/inStore/locations/selectors';
import { getShouldShowMemberActive } from '#/features/rewards/membership/activeMemberSelectors';
import { MEMBERSHIP_STATUS } from '#/features/rewards/membership/constants';
import { getMembershipEnabled, getMembershipStatus } from '#/features/rewards/membership/selectors';
import { GetDefaultNFCPaymentMethod } from '../../getDefaultNFCPaymentMethod';
import {
  getIsLumoraCardAdded,
  getLumoraCardToken,
  getPinSet,
  getWalletProvider,
} from '../../selectors';
import { NFCPaymentMethods } from '../../types';
import { Prompts } from './types';
import { type PromptRule, usePrompt } from './usePrompt';

const promptHook = (rule: PromptRule) =>
  function useRule() {
    return usePrompt(rule);
  };

export const useMembershipPrompt = promptHook({
  type: Prompts.Membership,
  key: 'hasDisplayedMembershipPrompt',
  applies: state =>
    getMembershipEnabled(state) &&
    getIsInStoreMembershipSignupEnabled(state) &&
    getMembershipStatus(state) === MEMBERSHIP_STATUS.INACTIVE,
});

export const useCashbackComingSoonPrompt = promptHook({
  type: Prompts.CashbackComingSoon,
  key: 'hasDisplayedCashbackComingSoonPrompt',
  applies: state =>
    getIsLumoraCardAdded(state) &&
    !getCardLinkedOffersEnabled(state) &&
    getIsCashbackComingSoonPromptEnabled(state) &&
    getShouldShowMemberActive(state),
});

export const usePinSetupPrompt = promptHook({
  type: Prompts.PinSetup,
  key: 'hasDisplayedPinSetupPrompt',
  applies: state =>
    getEnableChangePin(state) && Boolean(getLumoraCardToken(state)) && !getPinSet(state),
  lapses: true,
});

export const useGetSamsungPayPrompt = promptHook({
  type: Prompts.SamsungPay,
  key: 'hasDisplayedSamsungPayPrompt',
  applies: state =>
    getIsSamsungPayEnabled(state) &&
    isAndroid &&
    getIsLumoraCardAdded(state) &&
    getWalletProvider(state) !== NFCPaymentMethods.SamsungPay,
  confirm: async () => (await GetDefaultNFCPaymentMethod()) === NFCPaymentMethods.SamsungPay,
});

export const useGetLocationPermissionPrompt = promptHook({
  type: Prompts.LocationPermission,
  key: 'hasDisplayedBackgroundPermPrompt',
  applies: state => {
    const { foreground, background } = getLocationPermissionAllowed(state);
    return foreground && !background;
  },
  lapses: true,
});
