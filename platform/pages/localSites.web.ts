import { settings } from '#/core/config/settings';

/** The local back-end serves what stands on the brands' web sites, which some texts link to. */
export const toLocalSite = (url = '') =>
  url
    .replace(/^https:\/\/www\.lumora\.example/, settings.siteHosts.lumora)
    .replace(/^https:\/\/www\.varnel\.example/, settings.siteHosts.varnelUK);
