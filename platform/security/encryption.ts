import { nativeModule } from '../nativeModule';

interface NativeEncryption {
  generateKey(alias: string): Promise<string>;
  encryptPayload(payload: string, serverKey: string, alias: string): Promise<string>;
}

const encryption = () => {
  const native = nativeModule<NativeEncryption>('EncryptionModule');
  if (!native) throw new Error('This build has no encryption module');
  return native;
};

/** Makes the key pair of this alias, which stays in the device's secure store. Gives its public key. */
export const generateKey = async (alias: string): Promise<string> =>
  encryption().generateKey(alias);

/** Encrypts a text for the holder of `serverKey`, a JSON Web Key, with the key pair of this alias. */
export const encryptPayload = async (
  payload: string,
  serverKey: string,
  alias: string,
): Promise<string> => encryption().encryptPayload(payload, serverKey, alias);
