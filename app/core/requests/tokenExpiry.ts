import type { AccessToken } from '#/features/comingIn/auth/types';
import { TOKEN_EXPIRY_THRESHOLD } from './constants';

export const isAboutToExpire = ({ expiryDate }: AccessToken) =>
  Math.trunc((expiryDate.getTime() - Date.now()) / 1000) < TOKEN_EXPIRY_THRESHOLD;
