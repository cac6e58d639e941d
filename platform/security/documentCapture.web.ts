import { showAlert } from '../system/alert.web';
import type { CaptureConfig } from './documentCapture.types';

const NAMES = { PASSPORT: 'passport', DRIVING_LICENCE: 'driving licence' };

/** A dialog stands for the service's camera. */
export const start = ({ sdkToken, flowSteps }: CaptureConfig) =>
  new Promise<void>((resolve, reject) => {
    const refuse = (reason: string) => () => reject(new Error(reason));
    if (!sdkToken) throw new Error('No capture token');
    showAlert(
      'Document scanner',
      `On a phone, the camera opens here for a photo of the ${NAMES[flowSteps.captureDocument.docType]}.`,
      [
        { text: 'Captured', onPress: () => resolve() },
        { text: 'The camera fails', style: 'destructive', onPress: refuse('Capture failed') },
        { text: 'Leave', style: 'cancel', onPress: refuse('Capture left') },
      ],
    );
  });
