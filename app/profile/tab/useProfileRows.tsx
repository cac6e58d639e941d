import { getCarbonOffsetEnabled } from '../../carbonOffset/selectors';
import { getInboxNotificationsEnabled } from '../../featureFlags/selectors';
import { showHelpCenter } from '../../helpCentre/actions';
import { t } from '../../i18n/I18n';
import { CarbonOffsetIcon } from '../../icons/CarbonOffsetIcon';
import { HelpIcon } from '../../icons/HelpIcon';
import { InboxNotificationsIcon } from '../../icons/InboxNotificationsIcon';
import { getInboxUnreadCount } from '../../inbox/selectors';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { open, shownRows, useSharedRows } from '../useSharedRows';
import { openCarbonOffset } from './openCarbonOffset';

/**
 * Still to come, each with its feature: the rows of the membership card (before the notifications), of the
 * referral and of the promotions (after them).
 */
export const useProfileRows = () => {
  const dispatch = useAppDispatch();
  const shared = useSharedRows();
  const hasInbox = useAppSelector(getInboxNotificationsEnabled);
  const unreadCount = useAppSelector(getInboxUnreadCount);
  const hasCarbonOffset = useAppSelector(getCarbonOffsetEnabled);

  return shownRows([
    shared.details,
    shared.payments,
    {
      label: t('consumer.profileTab.notifications'),
      icon: <InboxNotificationsIcon unreadNumber={unreadCount} />,
      action: open('inboxNotifications'),
      isHidden: !hasInbox,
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
