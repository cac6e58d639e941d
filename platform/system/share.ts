import { Platform } from 'react-native';

import type { ShareContent, ShareOutcome } from './share.types';

const joined = (...texts: (string | undefined)[]) => texts.filter(Boolean).join(' ');

/** Android's sheet takes no address beside a picture, and can read the picture only from the app's internal storage. */
const getWhatToShare = ({ message, url, picture }: ShareContent) =>
  Platform.OS === 'ios'
    ? { message, urls: [picture, url].flatMap(address => address ?? []) }
    : { message: joined(message, url), url: picture, useInternalStorage: true };

export const openShareSheet = async (content: ShareContent): Promise<ShareOutcome> => {
  const { title, subject } = content;
  // It asks for its native half as soon as it loads.
  const { default: sheet } = await import('react-native-share');
  const { success, message: channel } = await sheet.open({
    title,
    subject,
    ...getWhatToShare(content),
    failOnCancel: false,
  });
  return { success, channel };
};
