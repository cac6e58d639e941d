import { EntityType, type InAppBrowserType, ReferrerFlowType } from '../constants';

export interface BrowserEventProps {
  inAppBrowserType?: InAppBrowserType;
  iab_token?: string;
  referrer_flow_token?: string;
  entity_token?: string;
  entity_name?: string;
  entity_type?: (typeof EntityType)[keyof typeof EntityType];
  store_id?: string;
  url?: string;
}

interface Visit {
  inAppBrowserType: InAppBrowserType;
  sessionId: string;
  /** Where the browser last navigated to. */
  url: string;
  storeId?: string | number;
  storeName?: string;
  productId?: string;
  productName?: string;
}

/** Labels the events of a merchant browser; empty for a visit of neither a store nor a product. */
export const getBrowserEventProps = (visit: Visit): BrowserEventProps => {
  const { inAppBrowserType, sessionId, url, storeName, productId, productName } = visit;
  const storeId = visit.storeId?.toString();
  const common = {
    inAppBrowserType,
    iab_token: sessionId,
    referrer_flow_token: ReferrerFlowType.ShopDirectory,
    url,
  };
  if (productId) {
    return {
      ...common,
      entity_token: productId,
      entity_name: productName,
      entity_type: EntityType.Product,
      store_id: storeId,
    };
  }
  return storeId
    ? { ...common, entity_token: storeId, entity_name: storeName, entity_type: EntityType.Store }
    : {};
};
