/*
 * Feeds a directory store into the first design. The sheet sees the converted offer, while the
 * closure keeps the whole store record for tracking and opening.
 */
import type { StoreRecord } from '#/features/shopping/stores/types';
import { bottomSheetPropConvert } from '../bottomSheetPropConvert';
import { OfferSheetV1 } from '../components/OfferSheetV1';
import { trackAndOpenOfferUrl } from '../handleOfferPress';
import type { OfferOrigin } from '../types';

export const OfferBottomSheet = ({ store, context }: OfferOrigin & { store: StoreRecord }) => (
  <OfferSheetV1
    offer={bottomSheetPropConvert(store, true)}
    teaser={store.offerTeaser}
    ctaTitle={store.offerCtaTitle}
    context={context}
    onOpen={opening => trackAndOpenOfferUrl(store, opening)}
  />
);
