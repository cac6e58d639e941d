/*
 * Builds the settings list from store flags. All regular rows are written out in order with a
 * hidden mark, the hidden ones are filtered out, and the package tracking row is then inserted at
 * a fixed place among those that remain. Each row carries its own action, which navigates,
 * dispatches, or does both.
 */
import { SvgXml } from 'react-native-svg';

import { signOut } from '../auth/actions';
import { fetchConsumerSession } from '../consumer/actions';
import { getIsPrivacyScreenEnabled } from '../consumer/flagSelectors';
import { getCommunicationPreferencesAvailable } from '../consumer/preferenceSelectors';
import {
  getIsEUVariantEnabled,
  getShipmentTrackingEnabled,
  getShowPrivacyPolicyRowEnabled,
} from '../featureFlags/selectors';
import { t } from '../i18n/I18n';
import { InfoIcon } from '../icons/InfoIcon';
import { LockAltIcon } from '../icons/LockAltIcon';
import { LoginSettingsIconBlack } from '../icons/LoginSettingsIconBlack';
import { LogoutIcon } from '../icons/LogoutIcon';
import { PrivacyPolicyIcon } from '../icons/PrivacyPolicyIcon';
import { ProfileDetailsIcon } from '../icons/ProfileDetailsIcon';
import { NavigationService } from '../navigation/NavigationService';
import type { RouteName } from '../navigation/routeParams';
import { logShipmentTrackingEvent } from '../shipmentTracking/logShipmentTrackingEvent';
import { PACKAGE_ICON_RENDERING } from '../shipmentTracking/renderings';
import { useAppDispatch, useAppSelector } from '../state/hooks';
import { CommunicationSettingsIcon } from './components/CommunicationSettingsIcon';
import { PaymentSettingsIcon } from './components/PaymentSettingsIcon';
import type { ProfileRowItem } from './components/ProfileRow';

/**
 * Returns a handler instead of navigating at once, so it can be called while the rows are being
 * built.
 */
const open = (name: RouteName) => () => NavigationService.navigate(name);

/**
 * A zero-based index into the visible rows, which makes the packages the fourth row. Details,
 * payment, login and logout have no flag, so at least four rows exist and logout stays last.
 */
const PLACE_OF_THE_PACKAGES = 3;

/**
 * Unlike the rows that use open, this one logs the tap before it navigates.
 */
const openPackages = () => {
  logShipmentTrackingEvent('Track Packages Clicked');
  NavigationService.navigate('shipmentTrackingScreen');
};

/**
 * Still to come, each with its feature: the rows of the service card's PIN (third), the membership card (fourth)
 * and the in-store offers (after the communication settings).
 */
export const useSettingsRows = (): ProfileRowItem[] => {
  const dispatch = useAppDispatch();
  const hasCommunication = useAppSelector(getCommunicationPreferencesAvailable);
  const hasPrivacy = useAppSelector(getIsPrivacyScreenEnabled);
  const hasLegal = useAppSelector(getIsEUVariantEnabled);
  const hasPrivacyPolicy = useAppSelector(getShowPrivacyPolicyRowEnabled);
  const hasPackages = useAppSelector(getShipmentTrackingEnabled);

  // The sessions are asked for before navigating, so the request has already been dispatched when
  // the login settings, which list them, are opened.
  const openLoginSettings = () => {
    dispatch(fetchConsumerSession());
    NavigationService.navigate('loginSettings');
  };

  // isHidden is added to the row type just for this list; the declared return type does not
  // mention it.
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
  // A row without isHidden counts as visible. The filter also returns a new array, so the splice
  // below leaves rows untouched.
  const shown = rows.filter(({ isHidden }) => !isHidden);
  if (hasPackages) {
    // Must follow the filter, because the place counts visible rows. With the communication row
    // shown, the packages land between it and the login settings; without it, they come right
    // after the login settings.
    shown.splice(PLACE_OF_THE_PACKAGES, 0, {
      label: t('consumer.profileTab.shipmentTracking'),
      icon: <SvgXml xml={PACKAGE_ICON_RENDERING} />,
      action: openPackages,
    });
  }
  return shown;
};
