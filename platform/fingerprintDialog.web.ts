import { showAlert } from './alert.web';

/** Stands for the system's fingerprint prompt: true when the finger matched, false when it was cancelled. */
export const askForFingerprint = (title: string) =>
  new Promise<boolean>(resolve => {
    showAlert(title, undefined, [
      { text: 'Use fingerprint', onPress: () => resolve(true) },
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
    ]);
  });
