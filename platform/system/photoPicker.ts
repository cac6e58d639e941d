import { launchImageLibraryAsync } from 'expo-image-picker';

import type { PickedPhoto } from './photoPicker.types';

/** Opens the phone's photo library. Closed without a choice, it gives no photos. */
export const pickPhotos = async (selectionLimit: number): Promise<PickedPhoto[]> => {
  const { assets } = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: true,
    selectionLimit,
  });
  return (assets ?? []).map(({ uri, fileName, mimeType, fileSize }) => ({
    uri,
    fileName: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    type: mimeType ?? 'image/jpeg',
    fileSize,
  }));
};

/** The phone's HTTP client reads the file from its address while it sends the form. */
export const appendPhoto = (form: FormData, part: string, { uri, fileName, type }: PickedPhoto) =>
  form.append(part, { uri, name: fileName, type } as unknown as Blob);
