export const base64ToImg = (data: string, type = 'png'): string =>
  `data:image/${type};base64,${data}`;

const readAsDataUri = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.addEventListener('load', () => resolve(reader.result as string));
    reader.addEventListener('error', () => reject(reader.error ?? new Error('Unreadable image')));
    reader.readAsDataURL(blob);
  });

/** A file or address as a data URI. Files come without a media type of their own. */
export const base64FromImg = async (uri: string, type = 'jpeg'): Promise<string> => {
  const response = await fetch(uri);
  const dataUri = await readAsDataUri(await response.blob());
  return dataUri.replace('application/octet-stream', `image/${type}`);
};
