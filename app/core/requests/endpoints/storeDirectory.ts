import { settings } from '#/core/config/settings';
import { PRODUCT_SEARCH_PAGE_SIZE } from '#/core/config/shopDirectory';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import { LUMORA_REGIONS } from '#/core/constants/regions';
import type { CountryCode } from '#/core/constants/regions';
import type {
  CarouselsAnswer,
  GeocodeAnswer,
  InStoreCategoriesAnswer,
  LocationsAnswer,
  PlaceDetailsResource,
} from '#/features/inStore/locations/answers';
import type { PlaceSuggestion, Point } from '#/features/inStore/locations/types';
import type { MerchantStore } from '#/features/paying/orders/answers';
import type { AffiliateOffersAnswer, GiftCardsAnswer } from '#/features/rewards/loyalty/types';
import type { PromoEventsAnswer } from '#/features/rewards/promoEvents/types';
import type { StoreOfferAnswer } from '#/features/shopping/offers/types';
import type { ProductsAnswer } from '#/features/shopping/products/types';
import type { QuerySuggestionsAnswer } from '#/features/shopping/search/types';
import type { StorefrontAnswer, StorefrontListAnswer } from '#/features/shopping/storefronts/types';
import type { StoreAnswer, StoresAnswer } from '#/features/shopping/stores/answers';
import type {
  CategoriesAnswer,
  FeaturedCategoriesAnswer,
} from '#/features/shopping/stores/categories/answers';
import { SHOP_PROXY_AUTHORIZED_REQUEST } from '../actionTypes';
import { getCurrentLocale } from '../context';
import { PLAIN_JSON_GET_CONFIG } from '../httpFormat';
import { withLegacyErrors } from '../kestro/withLegacyErrors';
import { buildMobileShopServiceUrl } from '../servers';
import { addGhostCardCapableParam, buildStoresFilterQuery, buildStoresUrl } from '../storeUrls';
import type { FeaturedCategoriesVersion } from '../storeUrls';
import { path, toQuery } from '../urlParts';
import { expecting, get, holding, post, send } from './call';
import type { BuildCall, Id } from './call';

/** Member for guests and consumers: (country code, access token if signed in)(own arguments). */
const directory =
  <Args extends unknown[], Answer>(buildCall: BuildCall<Args, Answer>) =>
  (_countryCode: CountryCode, accessToken?: string | null) =>
  (...args: Args) =>
    send(buildCall(...args), accessToken);

/** Member that never sends a token: (country code)(own arguments). */
const tokenless =
  <Args extends unknown[], Answer>(buildCall: BuildCall<Args, Answer>) =>
  (_countryCode: CountryCode) =>
  (...args: Args) =>
    send(buildCall(...args));

const getPlain = <Answer = unknown>(url: string) =>
  get<Answer>(url, { fixedConfig: PLAIN_JSON_GET_CONFIG });

const getProducts = (url: string) => get<ProductsAnswer>(url, holding('data'));

const askForProducts = (url: string, body: object, correlationId?: string) =>
  post<ProductsAnswer>(url, body, {
    ...holding('data'),
    headers: { 'Http-Correlation-ID': correlationId },
  });

const idPairs = (ids: readonly Id[] = []) =>
  ids.length > 0 ? `&${toQuery(ids.map(id => ['id[]', id] as const))}` : '';

const shopServiceLocale = (countryCode: CountryCode) =>
  getCurrentLocale() ?? DEFAULT_LANGUAGE_BY_COUNTRY_CODE[countryCode];

const shopServiceUrl = (countryCode: CountryCode, servicePath: string) =>
  buildMobileShopServiceUrl(
    countryCode,
    LUMORA_REGIONS.NORTH_AMERICA,
    shopServiceLocale(countryCode),
    servicePath,
  );

/** The shop's catalogue. "Given" addresses come whole from earlier answers, with a query of their own. */
export const storeDirectoryEndpoints = {
  // Stores and categories
  doFetchStoresById: tokenless((storeIds?: readonly Id[], isSingleUseOnly: boolean = false) =>
    get<StoresAnswer>(
      buildStoresUrl(
        `stores?app=true&per_page=100${idPairs(storeIds)}${addGhostCardCapableParam(isSingleUseOnly)}`,
        true,
      ),
    ),
  ),
  doFetchStoreById: tokenless((storeId: Id) =>
    get<StoreAnswer>(buildStoresUrl(path`stores/${storeId}`, true)),
  ),
  doFetchCategories: directory((categoriesPath: string = 'categories') =>
    get<CategoriesAnswer>(buildStoresUrl(`${categoriesPath}?app=true`)),
  ),
  doFetchFeaturedCategories: directory(
    (kind: `${FeaturedCategoriesVersion}`, isSingleUseOnly: boolean = false) =>
      get<FeaturedCategoriesAnswer>(
        buildStoresUrl(
          path`categories/${kind}` +
            '?include[]=top_stores&include[]=top_store_categories' +
            addGhostCardCapableParam(isSingleUseOnly),
        ),
      ),
  ),
  doFetchCategoryStores: directory(
    (
      givenUrl: string,
      filters: readonly string[],
      sort: string,
      isSingleUseOnly: boolean = false,
    ) =>
      get<StoresAnswer>(
        `${givenUrl}&${buildStoresFilterQuery(filters, sort)}${addGhostCardCapableParam(isSingleUseOnly)}`,
      ),
  ),
  doFetchCategoryStoresPersonal: directory(
    (slug: string, filters: readonly string[], sort: string, isSingleUseOnly: boolean = false) =>
      get<StoresAnswer>(
        `${buildStoresUrl(path`categories/${slug}/stores_personalized`)}&` +
          buildStoresFilterQuery(filters, sort) +
          addGhostCardCapableParam(isSingleUseOnly),
      ),
  ),
  doFetchShopChips: directory(() =>
    get<CategoriesAnswer>(buildStoresUrl('navigation_items?app_chips=true')),
  ),
  doFetchCategoryFeaturedStores: directory((givenUrl: string, isSingleUseOnly: boolean = false) =>
    get<StoresAnswer>(`${givenUrl}&per_page=1${addGhostCardCapableParam(isSingleUseOnly)}`),
  ),
  doFetchRecommendedStores: directory((isSingleUseOnly: boolean = false) =>
    get<StoresAnswer>(
      buildStoresUrl(`stores/personalized${addGhostCardCapableParam(isSingleUseOnly, true)}`),
    ),
  ),
  doFetchRecommendedInStoreStores: directory(
    (latitude: number, longitude: number, radius: number) =>
      get<StoresAnswer>(
        buildStoresUrl(
          path`personalized_in_store_stores?by_user_location[latitude]=${latitude}&by_user_location[longitude]=${longitude}&by_user_location[search_radius]=${radius}`,
        ),
      ),
  ),
  doGetStoreByMerchantId: tokenless((merchantId: Id) =>
    get<{ data?: MerchantStore }>(
      buildStoresUrl(path`stores/merchant/${merchantId}?strict_match=false`, false, 'v2'),
    ),
  ),

  // Products
  doFetchProductsById: tokenless((productIds?: readonly Id[]) =>
    getProducts(buildStoresUrl(`products?app=true&per_page=100${idPairs(productIds)}`, true)),
  ),
  doFetchCategoryProducts: directory(
    (givenUrl: string, isPost: boolean = false, correlationId?: string, filters: object = {}) =>
      isPost ? askForProducts(givenUrl, { filters }, correlationId) : getProducts(givenUrl),
  ),

  // Search
  doFetchSearchQuerySuggestions: directory((query: string, correlationId: string) =>
    get<QuerySuggestionsAnswer>(
      buildStoresUrl(path`search/autocomplete?q=${query}&cor_id=${correlationId}&limit=3`),
      holding('data'),
    ),
  ),
  doSearchProductsShopApi: directory(
    (
      query: string,
      correlationId?: string,
      filters: object = {},
      offset: number = 0,
      limit: number = PRODUCT_SEARCH_PAGE_SIZE,
    ) =>
      askForProducts(
        buildStoresUrl('products/search'),
        { query, offset, limit, filters, locale: getCurrentLocale() },
        correlationId,
      ),
  ),
  doSearchProductsShopFeedApi:
    (countryCode: CountryCode, accessToken?: string | null) =>
    (
      query: string,
      correlationId?: string,
      filters: object = {},
      offset: number = 0,
      limit: number = PRODUCT_SEARCH_PAGE_SIZE,
    ) =>
      send(
        askForProducts(
          shopServiceUrl(countryCode, 'v1/product/search'),
          { query, offset, limit, filters, locale: shopServiceLocale(countryCode) },
          correlationId,
        ),
        accessToken,
      ),
  doSearchStores:
    (countryCode: CountryCode, accessToken?: string | null) =>
    (
      query: string,
      hasSearchVersion: boolean,
      searchVersion: string | number | undefined,
      isAutocomplete: boolean,
      filters: readonly string[],
      sort: string,
      correlationId: string,
      isSingleUseOnly: boolean = false,
      locationText?: string,
      isShopService?: boolean,
    ) => {
      const search = [
        path`stores/search?q=${query}&cor_id=${correlationId}`,
        hasSearchVersion && toQuery([['search_version', searchVersion]]),
        isAutocomplete && 'autocomplete=true',
        isSingleUseOnly && 'single_use_payment_capable=true',
        locationText,
        buildStoresFilterQuery(filters, sort),
      ]
        .filter(Boolean)
        .join('&');
      const url = isShopService ? shopServiceUrl(countryCode, search) : buildStoresUrl(search);
      return send(get<StoresAnswer>(url), accessToken);
    },
  doSearchStoresPaginate: (givenUrl: string) => send(get<StoresAnswer>(givenUrl)),

  // Locations. Their filter and query texts are built by the callers.
  doListLocations: tokenless((filterText: string) =>
    getPlain<LocationsAnswer>(buildStoresUrl(`locations?${filterText}`)),
  ),
  doSearchLocations: tokenless((filterText: string, searchText: string) =>
    getPlain<LocationsAnswer>(
      buildStoresUrl(`${path`locations/search?q=${searchText}`}&${filterText}`),
    ),
  ),
  doListLocationPlaceDetails: (storeId: Id, locationId: Id, queryText: string) =>
    send(
      getPlain<{ data?: PlaceDetailsResource }>(
        buildStoresUrl(
          `${path`stores/${storeId}/locations/${locationId}/place_details`}?${queryText}`,
        ),
      ),
    ),
  doListCategoryLocations: tokenless((filterText: string, slug: string) =>
    getPlain<LocationsAnswer>(
      buildStoresUrl(`${path`categories/${slug}/locations`}?${filterText}`),
    ),
  ),
  doGetGeocodeAutocompleteLocations: tokenless((input: string) =>
    get<PlaceSuggestion[]>(
      buildStoresUrl(path`geocode/autocomplete?input=${input}`),
      expecting(Array.isArray),
    ),
  ),
  doGetGeocodeLocation: tokenless((placeId: string) =>
    get<Partial<Point>>(buildStoresUrl(path`geocode_place_id?place_id=${placeId}`)),
  ),
  doGetGeocode: tokenless((address: { postcode?: string | null }, countryCode: CountryCode) =>
    get<GeocodeAnswer>(
      buildStoresUrl(path`geocode?address=${address.postcode ?? ''}&country=${countryCode}`, true),
    ),
  ),

  // Carousels, events, gift cards and offers
  doGetInStoreCarousels: tokenless((queryText: string) =>
    getPlain<CarouselsAnswer>(buildStoresUrl(`carousels?${queryText}`)),
  ),
  doGetInStoreCategories: tokenless(() =>
    getPlain<InStoreCategoriesAnswer>(
      buildStoresUrl('category_carousels?card_tab_category_carousels=true'),
    ),
  ),
  doListActivePromoEvents: tokenless(() =>
    getPlain<PromoEventsAnswer>(buildStoresUrl('promotional_events?platform=mobile')),
  ),
  doFetchGiftCards: tokenless(() => get<GiftCardsAnswer>(buildStoresUrl('gift_cards'))),
  doFetchPersonalizedGiftCards: directory(() =>
    get<GiftCardsAnswer>(buildStoresUrl('gift_cards/personalized')),
  ),
  doFetchStoreOffer: directory((offerId: Id) =>
    get<StoreOfferAnswer>(buildStoresUrl(path`offers/${offerId}`)),
  ),
  doFetchNuvraAffiliateOffers: directory(() =>
    get<AffiliateOffersAnswer>(buildStoresUrl('offers?nuvra_exclusive=true')),
  ),

  // The feed, recommended products and storefronts. These take all arguments at once.
  doFetchFeed: ({
    offset,
    pageSize,
    type,
  }: {
    offset: number | null;
    pageSize: number | null;
    type: string;
  }) =>
    withLegacyErrors(
      import('../kestro/clients/shopServiceClients').then(clients =>
        type === SHOP_PROXY_AUTHORIZED_REQUEST
          ? clients.mobileShopServiceAuthProxyClient.getPersonalizedFeed({ offset, pageSize })
          : clients.mobileShopServiceProxyClient.getFeed({ offset, pageSize }),
      ),
    ),
  doFetchRecommendedProductCollection: () =>
    withLegacyErrors(
      import('../kestro/clients/storeDirectoryClient').then(({ storeDirectoryClient }) =>
        storeDirectoryClient.getRecommendedCollections({ include: ['top_products'] }),
      ),
    ),
  deFetchStorefrontsIdList: () =>
    send(
      get<StorefrontListAnswer>(
        `${settings.storefrontManagerHost}storefronts`,
        expecting(answer => Array.isArray(Object(answer).data)),
      ),
    ),
  doFetchStorefrontFromStorefrontMangerById: (storeId: Id) =>
    send(
      get<StorefrontAnswer>(
        settings.storefrontManagerHost + path`stores/${storeId}/storefront`,
        holding('data'),
      ),
    ),
};
