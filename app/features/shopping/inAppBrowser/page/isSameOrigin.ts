import { isValidURL } from '#/features/service/links/addresses/urlText';

/** False unless both are web addresses. */
export const isSameOrigin = (one: unknown, other: unknown) =>
  isValidURL(one) && isValidURL(other) && new URL(one).origin === new URL(other).origin;
