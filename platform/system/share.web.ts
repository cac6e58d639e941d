import { recordCall } from '../measuring/calls.web';
import { type AlertButton, showAlert } from './alert.web';
import { copyText } from './clipboard.web';
import type { ShareContent, ShareOutcome } from './share.types';

/** A dialog stands for the system's sheet. Its one channel is the clipboard. */
export const openShareSheet = (content: ShareContent) =>
  new Promise<ShareOutcome>((resolve, reject) => {
    const { title = 'Share', message = '', url, picture } = content;
    recordCall('share', 'open', { ...content, picture: picture?.slice(0, 40) });
    const copy = () => {
      copyText(url ?? message).then(() => resolve({ success: true, channel: 'clipboard' }), reject);
    };
    const buttons: AlertButton[] = [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve({ success: false }) },
      { text: url ? 'Copy link' : 'Copy text', onPress: copy },
    ];
    showAlert(title, message || url, buttons, { picture });
  });
