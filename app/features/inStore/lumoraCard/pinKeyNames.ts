const localStorageKeyFor = (consumerId: string, name: string) => `@Lumora:${name}:${consumerId}`;

/** Alias of the key pair that encrypts the consumer's card PIN. The device's encryption module holds it. */
export const keyForMobileKeypair = (consumerId: string) =>
  localStorageKeyFor(consumerId, 'mobileKeypair');

/** Storage mark: the server has the public key of that pair. */
export const keyForSyncedMobilePublicKey = (consumerId: string) =>
  localStorageKeyFor(consumerId, 'hasSucceedSyncedMobilePublicKey');
