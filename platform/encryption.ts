import { nativeModule } from './nativeModule';

interface NativeEncryption {
  generateKey(alias: string): Promise<string>;
}

/** Makes the key pair of this alias, which stays in the device's secure store. Gives its public key. */
export const generateKey = async (alias: string): Promise<string> => {
  const native = nativeModule<NativeEncryption>('EncryptionModule');
  if (!native) throw new Error('This build has no encryption module');
  return native.generateKey(alias);
};
