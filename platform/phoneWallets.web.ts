export const isSamsungPayReady = async (): Promise<boolean> => false;

export const getDefaultContactlessApp = async (): Promise<string | undefined> => undefined;
