import { getCurrentAccessToken, getCurrentToken, pushTokenRefershListner } from './context';
import { isAboutToExpire } from './tokenExpiry';

let renewToken: (() => void) | undefined;

/** The request sagas leave their way to a new token here: the back-end's tests run the clients without a store. */
export const onTokenNeeded = (renew: () => void) => {
  renewToken = renew;
};

/** For requests without a saga. A phone that was asleep may hold a token that has run out. */
export const getCurrentValidAccessToken = async (): Promise<string> => {
  const token = getCurrentToken();
  if (!token || !renewToken || !isAboutToExpire(token)) return getCurrentAccessToken();
  return new Promise((resolve, reject) => {
    pushTokenRefershListner(resolve, reject);
    renewToken?.();
  });
};
