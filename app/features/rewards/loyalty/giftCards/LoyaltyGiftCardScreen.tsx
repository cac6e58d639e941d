import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getGiftCards } from '../actions';
import { OffersPage } from '../activeOffers/OffersPage';
import { getLoyaltyV2GiftsCards } from '../offers/selectors';
import { getLoyaltyV2GiftsCardsEnabled } from '../selectors';
import { GiftCardSearch } from './GiftCardSearch';
import { LoyaltyGiftCard } from './LoyaltyGiftCard';
import { LoyaltyGiftCardLoading } from './LoyaltyGiftCardLoading';
import { GIFT_CARD_WIDTH_SCREEN, WINDOW_WIDTH } from './sizes';
import { useGiftCardLock } from './useGiftCardLock';
import { type GiftCardRow, useGiftCardRows } from './useGiftCardRows';
import { useGiftCardsRequest } from './useGiftCardsRequest';
import { useViewedGiftCards } from './useViewedGiftCards';

const LOADING_ROWS = [0, 1, 2, 3, 4];
const NO_ROWS: GiftCardRow[] = [];

const cardsOf = ({ cards = [] }: GiftCardRow) => cards;

const Loading = () =>
  LOADING_ROWS.map(row => (
    <View key={row} style={styles.row}>
      <LoyaltyGiftCardLoading width={GIFT_CARD_WIDTH_SCREEN} />
      <LoyaltyGiftCardLoading width={GIFT_CARD_WIDTH_SCREEN} />
    </View>
  ));

const NoResults = ({ searchTerm }: { searchTerm: string }) => (
  <LMText I18nId="loyaltyV2.giftCards.search.noResults" style={[s.f5, s.mh3]}>
    <LMText style={s.b}>{searchTerm}</LMText>
  </LMText>
);

/** On a new phone the log-in loads none: it doesn't know yet that the consumer takes part. */
const useFirstLoad = () => {
  const dispatch = useAppDispatch();
  const isMissing = useAppSelector(state => {
    const { giftCards, isFetching, errorMessage } = getLoyaltyV2GiftsCards(state);
    return (
      getLoyaltyV2GiftsCardsEnabled(state) && !giftCards.length && !isFetching && !errorMessage
    );
  });
  const hasAsked = useRef(false);
  useEffect(() => {
    if (!isMissing || hasAsked.current) return;
    hasAsked.current = true;
    dispatch(getGiftCards(true));
  }, [dispatch, isMissing]);
};

/** All gift cards of the program, with those that the consumer's tier doesn't buy yet. */
export const LoyaltyGiftCardScreen = () => {
  const goBack = useGoBack();
  useFirstLoad();
  const isOn = useAppSelector(getLoyaltyV2GiftsCardsEnabled);
  const { isFetching, hasFailed, retry } = useGiftCardsRequest();
  const [searchTerm, setSearchTerm] = useState('');
  const { title, rows, saysNoResults } = useGiftCardRows(searchTerm);
  const { viewed, listProps } = useViewedGiftCards(cardsOf);
  const isLocked = useGiftCardLock();
  if (!isOn) return <OffersPage onBack={goBack} />;

  const leave = () => {
    amplitudeClient.logEventWithProps('Loyalty - Gift cards screen - Viewed', viewed);
    goBack();
  };

  const renderRow = ({ cards, title: lines, showAll }: GiftCardRow) => {
    if (showAll) {
      return (
        <LMButton
          small
          semiRounded
          type="primary-dark"
          I18nId="loyaltyV2.giftCards.viewAll"
          onPress={showAll}
          style={[s.asc, s.mv3]}
        />
      );
    }
    if (lines) {
      return (
        <View accessible accessibilityRole="header" style={[s.mh3, s.mt3, s.mb3]}>
          {lines.map(line => (
            <LMText key={line} numberOfLines={2} style={[s.f4, s.b]}>
              {line}
            </LMText>
          ))}
        </View>
      );
    }
    return (
      <View style={styles.row}>
        {cards?.map(card => (
          <LoyaltyGiftCard
            key={card.id}
            giftCard={card}
            locked={isLocked(card)}
            screenContext="Gift Card Screen"
            width={GIFT_CARD_WIDTH_SCREEN}
          />
        ))}
      </View>
    );
  };

  const renderEmpty = () => {
    if (hasFailed) return <LMDefaultErrorCard onPress={retry} />;
    if (isFetching) return <Loading />;
    return saysNoResults ? <NoResults searchTerm={searchTerm} /> : null;
  };

  return (
    <OffersPage onBack={leave}>
      <FlatList
        {...listProps}
        data={hasFailed || isFetching ? NO_ROWS : rows}
        renderItem={({ item }) => renderRow(item)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={
          <View style={s.mh3}>
            <LMText accessibilityRole="header" style={[s.f2, s.b]}>
              {title}
            </LMText>
            <LMText I18nId="loyaltyV2.giftCards.screenSubTitle" style={[s.f5, s.mt2]} />
            <GiftCardSearch value={searchTerm} onChange={setSearchTerm} />
          </View>
        }
        ListEmptyComponent={renderEmpty()}
        testID="loyaltyGiftCards"
      />
    </OffersPage>
  );
};

const GAP = (WINDOW_WIDTH - 2 * GIFT_CARD_WIDTH_SCREEN) / 3;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: GAP, paddingHorizontal: GAP, paddingBottom: GAP },
});
