import type { CountryCode } from '#/core/constants/regions';
import { environment } from './environment';

/** Categories that the app builds itself have negative ids. */
export const RECOMMENDED_CATEGORY_ID = '-1';
export const RECOMMENDED_IN_STORE_CATEGORY_ID = '-2';
export const RECOMMENDED_IN_STORE_CATEGORY_SLUG = 'recommended';
export const IN_STORE_RADIUS_KM = 80;
export const IN_STORE_UNIQUE_CATEGORY_SLUG = 'hair-and-beauty-services';
export const STOREFRONT_ENTRYPOINT_CATEGORY_SLUG = 'exclusive-shops';

/** A country without an id has no storefront entry section. */
export const STOREFRONT_ENTRYPOINT_CATEGROY_ID_BY_COUNTRY_CODE: Partial<
  Record<CountryCode, string>
> = environment.isDev
  ? { US: '2424', AU: '2595', NZ: '2598' }
  : { US: '2490', AU: '3354', NZ: '3359' };

/** The recommended-stores entry whose stores take the single-use card. */
export const SUP_CATEGROY_ID = 1465;

export const PRODUCT_SEARCH_PAGE_SIZE = 24;
