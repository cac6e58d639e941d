/*
 * Builds the rows of the profile tab in display order. Rows in common with other lists come from
 * useSharedRows, and the tab's own are placed between them. Each flagged row is always built and
 * carries isHidden, leaving it to shownRows to deal with hidden ones, so the order can be read
 * straight from the list.
 */
import { getCarbonOffsetEnabled } from '../../carbonOffset/selectors';
import {
  getInboxNotificationsEnabled,
  getPromoWalletEnabled,
  getReferralEnabled,
} from '../../featureFlags/selectors';
import { showHelpCenter } from '../../helpCentre/actions';
import { t } from '../../i18n/I18n';
import { CarbonOffsetIcon } from '../../icons/CarbonOffsetIcon';
import { GiftboxIcon } from '../../icons/GiftboxIcon';
import { HelpIcon } from '../../icons/HelpIcon';
import { InboxNotificationsIcon } from '../../icons/InboxNotificationsIcon';
import { PromoWalletIcon } from '../../icons/PromoWalletIcon';
import { getInboxUnreadCount } from '../../inbox/selectors';
import { NavigationService } from '../../navigation/NavigationService';
import { openReferral } from '../../referral/openReferral';
import { useReferralAmounts } from '../../referral/useReferralAmounts';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { open, shownRows, useSharedRows } from '../useSharedRows';
import { openCarbonOffset } from './openCarbonOffset';

/**
 * Passes the tab's title along as the back title, which the plain open helper has no argument for
 * here.
 */
const openPromotions = () =>
  NavigationService.navigate('promoWallet', { backTitle: t('tabBar.profile') });

export const useProfileRows = () => {
  const dispatch = useAppDispatch();
  const shared = useSharedRows();
  const hasInbox = useAppSelector(getInboxNotificationsEnabled);
  // Read from the store with a selector, so a new unread count renders the rows again with an
  // updated icon.
  const unreadCount = useAppSelector(getInboxUnreadCount);
  const hasReferral = useAppSelector(getReferralEnabled);
  const hasPromotions = useAppSelector(getPromoWalletEnabled);
  const hasCarbonOffset = useAppSelector(getCarbonOffsetEnabled);
  // Fills the amount into the referral label. The hook runs even if that row is hidden, since
  // hooks can't be called conditionally.
  const { advocatePromo } = useReferralAmounts();

  // The array's order is the order handed on, so a new row belongs at the position where it should
  // appear. Labels are translated on each render rather than once at load.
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
      // Has no isHidden, as help does not depend on a flag.
      action: () => dispatch(showHelpCenter()),
    },
    shared.communication,
    shared.login,
    shared.privacy,
    shared.legal,
    shared.logout,
  ]);
};
