import { nativeModule } from '../nativeModule';
import type { CaptureConfig } from './documentCapture.types';

interface DocumentCapture {
  start(config: CaptureConfig): Promise<unknown>;
}

/** Opens the service's camera, which uploads the photo itself. Rejects when it was left, or failed. */
export const start = async (config: CaptureConfig): Promise<void> => {
  const capture = nativeModule<DocumentCapture>('DocumentCapture');
  if (!capture) throw new Error('This build captures no documents');
  await capture.start(config);
};
