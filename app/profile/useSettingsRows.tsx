import { signOut } from '../auth/actions';
import { fetchConsumerSession } from '../consumer/actions';
import { getIsPrivacyScreenEnabled } from '../consumer/flagSelectors';
import { getCommunicationPreferencesAvailable } from '../consumer/preferenceSelectors';
import { getIsEUVariantEnabled, getShowPrivacyPolicyRowEnabled } from '../featureFlags/selectors';
import { t } from '../i18n/I18n';
import { InfoIcon } from '../icons/InfoIcon';
import { LockAltIcon } from '../icons/LockAltIcon';
import { LoginSettingsIconBlack } from '../icons/LoginSettingsIconBlack';
import { LogoutIcon } from '../icons/LogoutIcon';
import { PrivacyPolicyIcon } from '../icons/PrivacyPolicyIcon';
import { ProfileDetailsIcon } from '../icons/ProfileDetailsIcon';
import { NavigationService } from '../navigation/NavigationService';
import type { RouteName } from '../navigation/routeParams';
import { useAppDispatch, useAppSelector } from '../state/hooks';
import { CommunicationSettingsIcon } from './components/CommunicationSettingsIcon';
import { PaymentSettingsIcon } from './components/PaymentSettingsIcon';
import type { ProfileRowItem } from './components/ProfileRow';

const open = (name: RouteName) => () => NavigationService.navigate(name);

/**
 * Still to come, each with its feature: the rows of the service card's PIN (third), the membership card (fourth),
 * package tracking (fourth of those on show) and the in-store offers (after the communication settings).
 */
export const useSettingsRows = (): ProfileRowItem[] => {
  const dispatch = useAppDispatch();
  const hasCommunication = useAppSelector(getCommunicationPreferencesAvailable);
  const hasPrivacy = useAppSelector(getIsPrivacyScreenEnabled);
  const hasLegal = useAppSelector(getIsEUVariantEnabled);
  const hasPrivacyPolicy = useAppSelector(getShowPrivacyPolicyRowEnabled);

  const openLoginSettings = () => {
    dispatch(fetchConsumerSession());
    NavigationService.navigate('loginSettings');
  };

  const rows: (ProfileRowItem & { isHidden?: boolean })[] = [
    {
      label: t('consumer.profileTab.details'),
      icon: <ProfileDetailsIcon />,
      action: open('updateProfile'),
    },
    {
      label: t('consumer.profileTab.paymentSettings'),
      icon: <PaymentSettingsIcon />,
      action: open('paymentMethods'),
    },
    {
      label: t('consumer.profileTab.communicationSettings'),
      icon: <CommunicationSettingsIcon />,
      action: open('communicationPreference'),
      isHidden: !hasCommunication,
    },
    {
      label: t('consumer.profileTab.loginSettings'),
      icon: <LoginSettingsIconBlack />,
      action: openLoginSettings,
    },
    {
      label: t('consumer.profileTab.privacySettings'),
      icon: <LockAltIcon size={24} />,
      action: open('privacySettings'),
      isHidden: !hasPrivacy,
    },
    {
      label: t('consumer.profileTab.legal'),
      icon: <InfoIcon size={24} />,
      action: open('legal'),
      isHidden: !hasLegal,
    },
    {
      label: t('consumer.profileTab.privacyPolicy'),
      icon: <PrivacyPolicyIcon />,
      action: open('privacyPolicy'),
      isHidden: !hasPrivacyPolicy,
    },
    {
      label: t('consumer.profileTab.logout'),
      icon: <LogoutIcon />,
      action: () => dispatch(signOut()),
    },
  ];
  return rows.filter(({ isHidden }) => !isHidden);
};
