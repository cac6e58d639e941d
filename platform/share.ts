import { Platform, Share } from 'react-native';

import type { ShareContent, ShareOutcome } from './share.types';

export const openShareSheet = async ({
  title,
  subject,
  message = '',
  url,
}: ShareContent): Promise<ShareOutcome> => {
  // Android's sheet takes no address beside the message.
  const content =
    Platform.OS === 'ios'
      ? { message, url }
      : { title, message: [message, url].filter(Boolean).join(' ') };
  const { action, activityType } = await Share.share(content, { subject, dialogTitle: title });
  return { success: action === Share.sharedAction, channel: activityType ?? undefined };
};
