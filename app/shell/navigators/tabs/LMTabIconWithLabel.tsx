import { memo } from 'react';
import { Dimensions, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { getInboxNotificationsEnabled } from '#/core/featureFlags/selectors';
import { isAndroid } from '#/core/helpers/platform';
import { getTabsToDisplay } from '#/core/navigation/selectors';
import { TabIconBlack } from '#/core/sharedComponents/progress/TabIconBlack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { useFontScale } from '#/core/styles/fontScale';
import { s } from '#/core/styles/tachyons';
import { getInboxUnreadCount } from '#/features/account/inbox/selectors';
import { NotificationBadgeContainer } from '#/features/account/notices/components/NotificationBadgeContainer';
import { NotificationSimpleBadge } from '#/features/account/notices/components/NotificationSimpleBadge';
import type { NoticeChannel } from '#/features/account/notices/types';

interface Props {
  name: string;
  focused?: boolean;
  label: string;
  notificationChannels?: readonly NoticeChannel[];
  style?: StyleProp<ViewStyle>;
}

const windowWidth = Dimensions.get('window').width;

/** A long word needs the 5 points that the bar leaves free on each side of a tab. */
const pill: ViewStyle = { borderRadius: 8, marginHorizontal: -5 };
const labelInsets: TextStyle = isAndroid
  ? { paddingTop: 3, paddingBottom: 5 }
  : { paddingTop: 6, paddingBottom: 7 };

/** Distance of a badge from the right edge of its tab. */
export const getNotificationBadgeRightScale = (tabCount: number) => {
  const tabWidth = windowWidth / tabCount;
  if (tabCount === 5) return tabWidth / 3.8;
  if (tabCount === 3) return tabWidth / 2.8;
  if (tabCount === 2) return tabWidth / 2.5;
  return tabWidth / tabCount + 6;
};

export const LMTabIconWithLabel = memo(function LMTabIconWithLabel({
  name,
  focused,
  label,
  notificationChannels = [],
  style,
}: Props) {
  const tabCount = useAppSelector(getTabsToDisplay).length;
  const hasInbox = useAppSelector(getInboxNotificationsEnabled);
  const hasUnread = useAppSelector(getInboxUnreadCount) > 0;
  const isEnlarged = useFontScale() > 1;
  const badgePlace: ViewStyle = { top: 0, right: getNotificationBadgeRightScale(tabCount) };

  return (
    <View style={[s.flx_i, s.w_100, s.aic, s.jcc, style]}>
      <TabIconBlack name={name} />
      <View style={[pill, s.ph1, focused && s.bg_primary, isAndroid && s.mb2]}>
        <LMText
          // Not at the usual text size: Android would make words smaller that do fit.
          adjustsFontSizeToFit={isEnlarged}
          numberOfLines={1}
          maxFontSizeMultiplier={1.2}
          style={[s.f7, s.black, s.tc, focused && s.b, labelInsets]}
        >
          {label}
        </LMText>
      </View>
      {tabCount > 0 && notificationChannels.length > 0 ? (
        <NotificationBadgeContainer
          hideCount
          notificationChannels={notificationChannels}
          style={badgePlace}
        />
      ) : null}
      {tabCount > 0 && name === 'myLumoraTab' && hasInbox && hasUnread ? (
        <NotificationSimpleBadge style={badgePlace} />
      ) : null}
    </View>
  );
});
