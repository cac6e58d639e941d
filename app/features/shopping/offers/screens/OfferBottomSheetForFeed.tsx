/*
 * Feeds a feed store into the first design, taking teaser and button title from the nested offer.
 * A store without an offer renders nothing, since the sheet would have no content.
 */
import type { FeedStoreRecord } from '#/features/shopping/feed/types';
import { bottomSheetPropConvert } from '../bottomSheetPropConvert';
import { OfferSheetV1 } from '../components/OfferSheetV1';
import { trackAndOpenOfferUrl } from '../handleFeedOfferPress';
import type { OfferOrigin } from '../types';

export const OfferBottomSheetForFeed = ({
  store,
  context,
}: OfferOrigin & { store: FeedStoreRecord }) =>
  store.offer ? (
    <OfferSheetV1
      offer={bottomSheetPropConvert(store, false)}
      teaser={store.offer.teaser}
      ctaTitle={store.offer.ctaTitle}
      context={context}
      onOpen={opening => trackAndOpenOfferUrl(store, opening)}
    />
  ) : null;
