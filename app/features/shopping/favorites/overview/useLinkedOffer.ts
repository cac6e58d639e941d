import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getStoreOffer } from '#/features/shopping/offers/actions';
import { getOfferById } from '#/features/shopping/offers/selectors';
import type { StoreOfferRecord } from '#/features/shopping/offers/shapeOfferResponse';
import type { StoreRecord } from '#/features/shopping/stores/types';

const storeOfOffer = (offer: StoreOfferRecord): StoreRecord => ({
  id: String(offer.storeId),
  name: offer.storeName ?? '',
  mainImage: offer.mainImage ?? '',
  featuredImage: '',
  hasLocations: false,
  logo: offer.merchantLogoUrl ?? '',
  offerTeaser: offer.teaser,
  offerText: offer.text,
  offerTerms: offer.terms,
  offerCtaTitle: offer.ctaTitle,
  offerUrl: offer.url,
  offerEndDate: offer.endsAt,
  offerInStore: offer.inStore,
  offerOnline: offer.online,
  storeUrl: offer.storeUrl,
  merchantId: offer.merchantId ?? 0,
  isSingleUseCardStore: offer.isSingleUseCardStore ?? false,
  affiliateNetwork: offer.affiliateNetwork,
});

/** Loads the offer that a link names and opens its sheet: once, and over no other screen. */
export const useLinkedOffer = (offerId?: string) => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const offer = useAppSelector(state => (offerId ? getOfferById(state, offerId) : undefined));
  const openedId = useRef<string>(undefined);

  useEffect(() => {
    if (offerId) dispatch(getStoreOffer(offerId));
  }, [dispatch, offerId]);

  useEffect(() => {
    if (!offer || !isFocused || openedId.current === offerId) return;
    openedId.current = offerId;
    NavigationService.navigate('offerBottomSheet', { store: storeOfOffer(offer) });
  }, [offer, offerId, isFocused]);
};
