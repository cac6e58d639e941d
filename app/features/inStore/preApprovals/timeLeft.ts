import { serverNow } from '#/core/requests/serverClock';

/** Milliseconds by the server's clock: the phone's may be hours off. NaN for a record without an expiry. */
export const timeLeft = ({ expiresAt = '' }: { expiresAt?: string }) =>
  Date.parse(expiresAt) - serverNow();
