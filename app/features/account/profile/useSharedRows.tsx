import { getIsEUVariantEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { InfoIcon } from '#/core/icons/InfoIcon';
import { LockAltIcon } from '#/core/icons/LockAltIcon';
import { LoginSettingsIconBlack } from '#/core/icons/LoginSettingsIconBlack';
import { LogoutIcon } from '#/core/icons/LogoutIcon';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { ProfileDetailsIcon } from '#/core/icons/ProfileDetailsIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { RouteName } from '#/core/navigation/routeParams';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { fetchConsumerSession } from '#/features/account/consumer/actions';
import {
  getCommunicationPreferencesAvailable,
  getIsPrivacyScreenEnabled,
} from '#/features/account/consumer/preferenceSelectors';
import { signOut } from '#/features/comingIn/auth/actions';
import { getIsMembershipManageable } from '#/features/rewards/membership/selectors';
import { CommunicationSettingsIcon } from './components/CommunicationSettingsIcon';
import { PaymentSettingsIcon } from './components/PaymentSettingsIcon';
import type { ProfileRowItem } from './components/ProfileRow';

const wide = { width: 24 };

type MenuRow = ProfileRowItem & { isHidden?: boolean };

export const open = (name: RouteName) => () => NavigationService.navigate(name);

export const shownRows = (rows: MenuRow[]): ProfileRowItem[] =>
  rows.filter(({ isHidden }) => !isHidden);

/** The rows that the page `profile` has with the account tab and without it. */
export const useSharedRows = () => {
  const dispatch = useAppDispatch();
  const hasMembership = useAppSelector(getIsMembershipManageable);
  const hasCommunication = useAppSelector(getCommunicationPreferencesAvailable);
  const hasPrivacy = useAppSelector(getIsPrivacyScreenEnabled);
  const hasLegal = useAppSelector(getIsEUVariantEnabled);

  const openLoginSettings = () => {
    dispatch(fetchConsumerSession());
    NavigationService.navigate('loginSettings');
  };

  return {
    details: {
      label: t('consumer.profileTab.details'),
      icon: <ProfileDetailsIcon />,
      action: open('updateProfile'),
    },
    payments: {
      label: t('consumer.profileTab.payments'),
      icon: <PaymentSettingsIcon />,
      action: open('paymentMethods'),
    },
    membership: {
      label: t('consumer.profileTab.manageMembership'),
      icon: <LumoraIcon style={wide} />,
      action: open('membershipManagement'),
      isHidden: !hasMembership,
    },
    communication: {
      label: t('consumer.profileTab.communicationSettings'),
      icon: <CommunicationSettingsIcon />,
      action: open('communicationPreference'),
      isHidden: !hasCommunication,
    },
    login: {
      label: t('consumer.profileTab.loginSettings'),
      icon: <LoginSettingsIconBlack />,
      action: openLoginSettings,
    },
    privacy: {
      label: t('consumer.profileTab.privacySettings'),
      icon: <LockAltIcon size={24} />,
      action: open('privacySettings'),
      isHidden: !hasPrivacy,
    },
    legal: {
      label: t('consumer.profileTab.legal'),
      icon: <InfoIcon size={24} />,
      action: open('legal'),
      isHidden: !hasLegal,
    },
    logout: {
      label: t('consumer.profileTab.logout'),
      icon: <LogoutIcon />,
      action: () => dispatch(signOut()),
    },
  } satisfies Record<string, MenuRow>;
};
