/** A browser keeps pictures by itself, under their addresses. */
export const keepPicture = async (url: string): Promise<string | null> => url;

export const keptPictureUri = (path: string) => path;
