/*
 * Draws a category's stores as a row within a content page. It settles which analytics the row
 * carries, the caller's or a default made from the page title, and passes the same object's
 * context on when an offer is pressed.
 */
import { use, useCallback, useMemo } from 'react';

import { getInAppBrowserEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { handleOfferPress } from '#/features/shopping/offers/handleOfferPress';
import { CategoryStores } from '#/features/shopping/stores/carousels/CategoryStores';
import type { CategoryRowProps } from '#/features/shopping/stores/carousels/useCategoryRow';
import type { StoreRecord } from '#/features/shopping/stores/types';
import { ContentHost } from '../ContentHost';

/**
 * Kept outside the component so that each render hands over the same object.
 */
const UNDER_A_BLOCK = { marginTop: 0 };

/** A category's row as a block has it: an offer counts for the row's context, not for the card's. */
export const StoresRow = ({
  category,
  stores,
  analytics: given,
}: Omit<CategoryRowProps, 'onOfferPress'>) => {
  const { title: pageTitle } = use(ContentHost);
  const isInAppBrowserEnabled = useAppSelector(getInAppBrowserEnabled);
  // Given analytics replace the default whole: the page title isn't merged into them.
  const analytics = useMemo(
    () => given ?? { pageTitle, context: 'native-category' },
    [given, pageTitle],
  );
  // Taken out of the category so that a new category object with the same values keeps the
  // callback.
  const { name, position } = category;
  const pressOffer = useCallback(
    (store: StoreRecord) =>
      handleOfferPress(store, analytics.context, isInAppBrowserEnabled, name, position),
    [analytics.context, isInAppBrowserEnabled, name, position],
  );
  return (
    <CategoryStores
      {...{ category, stores, analytics }}
      backTitle={t('sharedComponents.back')}
      headerStyle={UNDER_A_BLOCK}
      onOfferPress={pressOffer}
    />
  );
};
