import { useCallback, useEffect, useMemo } from 'react';

import { getInAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { getStore } from '#/core/state/storeHolder';
import { fireImpression } from '#/features/shopping/ads/tracking';
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { pressStoreCard, pressStoreTile, type TileKind } from '../opening/pressStore';
import { logOfferBadgeClick } from '../opening/storeEvents';
import { factsOfFeedStore, factsOfStore, type StoreFacts } from '../opening/storeFacts';
import { metaDataStore } from '../shopLayoutConstants';
import type { CardProps, StoreView, TileAnalytics } from './types';
import { useMetadataMissingLogger } from './useMetadataMissingLogger';

const useReport = (store: StoreFacts, categoryName?: string) => {
  const logMissing = useMetadataMissingLogger();
  const report = useCallback(
    (attribute: string) =>
      logMissing(attribute, {
        shop_url: store.url,
        store_id: store.id,
        main_image: store.mainImage,
        featured_image: store.featuredImage,
        entity_logo: store.logo,
        entity_name: store.name,
        entity_id: store.merchantId,
        category_name: categoryName,
        is_single_use_card_store: store.isSingleUseCardStore,
        in_store_only: store.inStoreOnly,
      }),
    [logMissing, store, categoryName],
  );
  useEffect(() => {
    if (!store.name) report(metaDataStore.merchantName);
  });
  return report;
};

/** By the address, since lists make new copies of a store and its ad. */
const useImpression = (url?: string | null) =>
  useEffect(() => {
    if (url) fireImpression(url);
  }, [url]);

const badgeOf = ({ offer }: StoreFacts, onPress?: () => void) => {
  const offerBadgeText = offer?.teaser || t('stores.offerBadge.default');
  return offer && { text: offerBadgeText, onPress };
};

export const useCardView = ({
  item,
  type,
  offerPress,
  position,
  context,
  categoryName,
  totalResults,
  pageTitle,
  displayOffer = true,
  disabled,
  style,
}: CardProps): StoreView => {
  const store = useMemo(() => factsOfStore(item), [item]);
  const report = useReport(store, categoryName);
  useImpression(store.ad?.impressionUrl);

  const isInStore = type === 'in-store';
  const onPressCard = () =>
    pressStoreCard(item, { position, context, categoryName, totalResults, pageTitle, isInStore });
  const pressOffer =
    offerPress &&
    (() => {
      offerPress(item, context, getInAppBrowserEnabled(getStore().getState()));
      logOfferBadgeClick({ context, title: categoryName });
    });
  const offerBadge = displayOffer ? badgeOf(store, pressOffer) : undefined;
  return { store, report, onPress: onPressCard, offerBadge, disabled, style };
};

/** Without `onOfferPress` the tile shows no offer. */
export const useTileView = (
  kind: TileKind,
  item: FeedStoreRecord,
  { context, categoryName, listPosition: position }: TileAnalytics,
  onOfferPress?: () => void,
): StoreView => {
  const store = useMemo(() => factsOfFeedStore(item), [item]);
  const report = useReport(store, categoryName);
  useImpression(kind === 'tile' ? store.ad?.impressionUrl : undefined);

  const onShopPress = () => pressStoreTile(kind, item, { position, context, categoryName });
  const offerBadge = onOfferPress && badgeOf(store, onOfferPress);
  return { store, report, onPress: onShopPress, offerBadge };
};
