import { action, type NoFields } from '../state/actions';

export const FETCH_STOREFRONT_STORE_ID_LIST_REQUEST =
  'storefronts/FETCH_STOREFRONT_STORE_ID_LIST_REQUEST';

declare module '../state/actions' {
  interface ActionFields {
    [FETCH_STOREFRONT_STORE_ID_LIST_REQUEST]: NoFields;
  }
}

export const fetchStorefrontIdList = () => action(FETCH_STOREFRONT_STORE_ID_LIST_REQUEST);
