import { settings } from '#/core/config/settings';

/** The local back-end plays the post and video services, each under its host name. */
export const servedAt = (address: string): string =>
  `${settings.contentHost}/embeds/${address.replace(/^https?:\/\/(www\.)?/, '')}`;
