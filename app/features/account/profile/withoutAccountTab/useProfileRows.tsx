import {
  getInboxNotificationsEnabled,
  getPromoWalletEnabled,
  getReferralEnabled,
} from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { CarbonOffsetIcon } from '#/core/icons/CarbonOffsetIcon';
import { GiftboxIcon } from '#/core/icons/GiftboxIcon';
import { HelpIcon } from '#/core/icons/HelpIcon';
import { InboxNotificationsIcon } from '#/core/icons/InboxNotificationsIcon';
import { PromoWalletIcon } from '#/core/icons/PromoWalletIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getInboxUnreadCount } from '#/features/account/inbox/selectors';
import { getCarbonOffsetEnabled } from '#/features/rewards/carbonOffset/selectors';
import { openReferral } from '#/features/rewards/referral/openReferral';
import { useReferralAmounts } from '#/features/rewards/referral/useReferralAmounts';
import { showHelpCenter } from '#/features/service/helpCentre/actions';
import { open, shownRows, useSharedRows } from '../useSharedRows';
import { openCarbonOffset } from './openCarbonOffset';

const openPromotions = () =>
  NavigationService.navigate('promoWallet', { backTitle: t('tabBar.profile') });

export const useProfileRows = () => {
  const dispatch = useAppDispatch();
  const shared = useSharedRows();
  const hasInbox = useAppSelector(getInboxNotificationsEnabled);
  const unreadCount = useAppSelector(getInboxUnreadCount);
  const hasReferral = useAppSelector(getReferralEnabled);
  const hasPromotions = useAppSelector(getPromoWalletEnabled);
  const hasCarbonOffset = useAppSelector(getCarbonOffsetEnabled);
  const { advocatePromo } = useReferralAmounts();

  return shownRows([
    shared.details,
    shared.payments,
    shared.membership,
    {
      label: t('consumer.profileTab.notifications'),
      icon: <InboxNotificationsIcon unreadNumber={unreadCount} />,
      action: open('inboxNotifications'),
      isHidden: !hasInbox,
    },
    {
      label: t('consumer.profileTab.referral', { advocatePromo }),
      icon: <GiftboxIcon />,
      action: openReferral.fromProfileRow,
      isHidden: !hasReferral,
    },
    {
      label: t('consumer.profileTab.promoWallet'),
      icon: <PromoWalletIcon />,
      action: openPromotions,
      isHidden: !hasPromotions,
    },
    {
      label: t('carbonOffset.title'),
      icon: <CarbonOffsetIcon />,
      action: openCarbonOffset,
      isHidden: !hasCarbonOffset,
    },
    {
      label: t('consumer.profileTab.help'),
      icon: <HelpIcon />,
      action: () => dispatch(showHelpCenter()),
    },
    shared.communication,
    shared.login,
    shared.privacy,
    shared.legal,
    shared.logout,
  ]);
};
