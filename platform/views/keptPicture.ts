import { Image } from 'expo-image';

import { recordError } from '../measuring/crashLog';

/** Loads a picture into a file of the device. Gives its path, or null where the picture can't be had. */
export const keepPicture = async (url: string): Promise<string | null> => {
  try {
    return (await Image.prefetch(url, 'disk')) ? await Image.getCachePathAsync(url) : null;
  } catch (error) {
    recordError(error);
    return null;
  }
};

export const keptPictureUri = (path: string) => `file://${path}`;
