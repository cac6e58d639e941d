import { type ReactElement, useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { CategoryHeader } from '#/core/sharedComponents/rows/CategoryHeader';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { getCashbackOffersLocations } from '../selectors';
import type { CashbackOfferLocation } from '../types';
import { LMOfferCardLoading } from './LMOfferCardLoading';
import { LocationOfferCard } from './LocationOfferCard';
import { CARD_GAP, OfferCardStyle } from './offerCardSizes';

interface Props {
  isLoading?: boolean;
  headerFontSize?: number;
  context?: string;
  /** What stands above the offers and scrolls with them. */
  above?: ReactElement;
}

type Placeholder = { offerId: string; merchantId?: undefined };

const PLACEHOLDERS: Placeholder[] = ['1', '2', '3', '4'].map(offerId => ({ offerId }));

/** Every offer nearby, in two columns. */
export const CashbackOffersList = ({
  isLoading = false,
  headerFontSize = sizes.f4,
  context,
  above,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const offers = useAppSelector(getCashbackOffersLocations);
  const hasOffers = Boolean(offers?.length);
  const hasTitle = above ? hasOffers : isLoading || hasOffers || !offers;

  useEffect(() => {
    if (hasOffers) {
      amplitudeClient.logEventWithProps(analyticsEventNames.CASHBACK_OFFERS_LIST_VIEWED, {
        context,
      });
    }
  }, [context, hasOffers]);

  const title = hasTitle ? (
    <CategoryHeader
      categoryName={t('cashback.inStore.title')}
      displayRightButton={false}
      fontSize={headerFontSize}
      style={s.pa3}
    />
  ) : null;
  return (
    <FlatList<CashbackOfferLocation | Placeholder>
      ListHeaderComponent={
        <View>
          {above}
          {above && title ? <View style={[s.bg_gray96, styles.band]} /> : null}
          {title}
        </View>
      }
      columnWrapperStyle={styles.row}
      contentContainerStyle={{ paddingBottom: bottom }}
      data={isLoading && hasTitle ? PLACEHOLDERS : offers}
      keyExtractor={({ offerId }) => offerId}
      numColumns={2}
      renderItem={({ item }) =>
        item.merchantId === undefined ? (
          <LMOfferCardLoading cardType={OfferCardStyle.Grid} />
        ) : (
          <LocationOfferCard cardType={OfferCardStyle.Grid} context={context} offer={item} />
        )
      }
      showsVerticalScrollIndicator={false}
      style={[s.flx_i, s.bg_white]}
      testID="cashbackOffersList"
    />
  );
};

const styles = StyleSheet.create({
  band: { height: 8 },
  row: { gap: CARD_GAP, marginBottom: CARD_GAP, paddingHorizontal: sizes.ph3 },
});
