/*
 * Builds public web addresses for a store: its storefront link for sharing and its desktop shop
 * page, both under the current locale or 'en-US'.
 */
import { getCurrentLocale } from '#/core/requests/context';
import { getPublicSite } from '#/features/service/links/shareLinks';
import type { StoreRecord } from '#/features/shopping/stores/types';

const getLocalSite = () => `${getPublicSite()}/${getCurrentLocale() || 'en-US'}`;

export const getStorefrontsLink = ({ id, isSingleUseCardStore }: StoreRecord) =>
  `${getLocalSite()}/storefronts/${id}?sharing=true&isSUP=${isSingleUseCardStore ? 'true' : 'false'}`;

/**
 * Lowercased first, then encoded: 'A & B' becomes 'a%20%26%20b'.
 */
export const getDesktopUrl = ({ name }: StoreRecord) =>
  `${getLocalSite()}/shop/${encodeURIComponent(name?.toLowerCase() ?? '')}`;
