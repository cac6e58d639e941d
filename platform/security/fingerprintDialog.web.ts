import { hasNotch } from '../device/screen.web';
import { showAlert } from '../system/alert.web';

/** Stands for the system's prompt for a finger or a face: true when it matched, false when it was cancelled. */
export const askForFingerprint = (title: string) =>
  new Promise<boolean>(resolve => {
    showAlert(title, undefined, [
      { text: hasNotch() ? 'Show your face' : 'Use fingerprint', onPress: () => resolve(true) },
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
    ]);
  });
