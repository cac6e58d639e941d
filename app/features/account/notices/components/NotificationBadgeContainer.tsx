import type { StyleProp, ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getNotificationsCountByChannels } from '../selectors';
import type { NoticeChannel } from '../types';
import { NotificationSimpleBadge } from './NotificationSimpleBadge';

interface Props {
  notificationChannels: readonly NoticeChannel[];
  style?: StyleProp<ViewStyle>;
  hideCount?: boolean;
}

/** Shows while something new waits on one of the channels. */
export const NotificationBadgeContainer = ({
  notificationChannels,
  style,
  hideCount = false,
}: Props) => {
  const count = useAppSelector(getNotificationsCountByChannels(notificationChannels));
  if (!count) return null;
  return (
    <NotificationSimpleBadge style={style}>
      <LMText style={[s.f8, s.white, s.tc]}>{hideCount ? '' : count}</LMText>
    </NotificationSimpleBadge>
  );
};
