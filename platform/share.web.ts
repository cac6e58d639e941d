import { showAlert } from './alert.web';
import { recordCall } from './calls.web';
import { copyText } from './clipboard.web';
import type { ShareContent, ShareOutcome } from './share.types';

/** A dialog stands for the system's sheet. Its one channel is the clipboard. */
export const openShareSheet = (content: ShareContent) =>
  new Promise<ShareOutcome>((resolve, reject) => {
    recordCall('share', 'open', content);
    const { title = 'Share', message = '', url } = content;
    const copy = () => {
      copyText(url ?? message).then(() => resolve({ success: true, channel: 'clipboard' }), reject);
    };
    showAlert(title, message || url, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve({ success: false }) },
      { text: url ? 'Copy link' : 'Copy text', onPress: copy },
    ]);
  });
