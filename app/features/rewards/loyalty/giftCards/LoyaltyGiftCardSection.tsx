/*
 * Renders a horizontal row of gift cards with an optional header, and asks for the cards when the
 * store has none. The store's flag and cards decide whether anything shows at all; then
 * `useGiftCardsToShow` picks the cards, `useGiftCardLock` tells which are locked, and
 * `useGiftCardsRequest` switches the body between placeholders, an error card and the row. What
 * `useViewedGiftCards` gathers from the list goes into the facts logged with the focus event and
 * with a press on the header. Header and footer button both end in `showAll`, which takes members
 * to the full screen and others to the sheet to join.
 */
import { useEffect, useRef } from 'react';
import { type FlatList, type StyleProp, View, type ViewStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { useFocusEvent } from '#/core/analytics/useFocusEvent';
import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDefaultErrorCard } from '#/core/sharedComponents/containers/LMDefaultErrorCard';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { StoreRow } from '#/features/shopping/stores/carousels/StoreRow';
import * as actions from '../actions';
import { LoyaltySectionHeader } from '../offers/LoyaltySectionHeader';
import { getLoyaltyV2GiftsCards } from '../offers/selectors';
import {
  getGiftCardTieringEnabled,
  getLoyaltyStatus,
  getLoyaltyV2GiftsCardsEnabled,
} from '../selectors';
import type { LoyaltyGiftCardItem, LoyaltyStatus } from '../types';
import { askToJoinForGiftCards } from './askToJoinForGiftCards';
import { LoyaltyGiftCard } from './LoyaltyGiftCard';
import { LoyaltyGiftCardLoading } from './LoyaltyGiftCardLoading';
import { GIFT_CARD_WIDTH_CAROUSEL } from './sizes';
import { useGiftCardLock } from './useGiftCardLock';
import { useGiftCardsRequest } from './useGiftCardsRequest';
import { useGiftCardsToShow } from './useGiftCardsToShow';
import { useSlowScroll } from './useSlowScroll';
import { useViewedGiftCards } from './useViewedGiftCards';

interface Props {
  screenContext: string;
  hideSubTitle?: boolean;
  hideHeader?: boolean;
  /** The row moves by itself, and not by hand. */
  autoScroll?: boolean;
  /** Names of tiers that the consumer has yet to reach. */
  tiersToShow?: readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * Eligibility and the lock are weighed before enrolment, so a member who is locked reads the same
 * text as someone who isn't eligible.
 */
const getSubTitle = ({ eligibleForGiftCard, isLocked, isEnrolled }: LoyaltyStatus) => {
  if (!eligibleForGiftCard || isLocked) return t('loyaltyV2.giftCards.sectionSubTitleNotEligible');
  return isEnrolled
    ? t('loyaltyV2.giftCards.sectionSubTitle')
    : t('loyaltyV2.giftCards.sectionSubTitleNotEnrolled');
};

// A merchant may have several.
const keyOf = ({ merchantName }: LoyaltyGiftCardItem, index: number) => `${merchantName}${index}`;

/**
 * Kept outside the component so that it is the same function at each render: `useViewedGiftCards`
 * memoises the list's props on it, and a new one would hand the list a new handler.
 */
const cardsOf = (card: LoyaltyGiftCardItem) => [card];

export const LoyaltyGiftCardSection = ({
  screenContext,
  hideSubTitle = false,
  hideHeader = false,
  autoScroll = false,
  tiersToShow,
  containerStyle,
}: Props) => {
  const dispatch = useAppDispatch();
  const isOn = useAppSelector(getLoyaltyV2GiftsCardsEnabled);
  const isTiered = useAppSelector(getGiftCardTieringEnabled);
  const status = useAppSelector(getLoyaltyStatus);
  // Only the request for the cards counts here. The `isFetching` of the next line is also true
  // while the status loads, which must not hold back the load of the cards.
  const { giftCards, isFetching: isAsked } = useAppSelector(getLoyaltyV2GiftsCards);
  const { isFetching, hasFailed, retry } = useGiftCardsRequest();
  const cards = useGiftCardsToShow({ autoScroll, tiersToShow });
  const isLocked = useGiftCardLock();
  const { viewed, listProps } = useViewedGiftCards(cardsOf);
  const list = useRef<FlatList<LoyaltyGiftCardItem>>(null);
  // The first count is of all the cards in the store, the second of those in the row, which sets
  // how far it moves.
  useSlowScroll(list, autoScroll && giftCards.length > 1, cards.length);

  // The load after a log-in has asked already.
  const load = useEffectEvent(() => {
    if (!isAsked && giftCards.length === 0) dispatch(actions.getGiftCards(isOn));
  });
  // Runs on mount and when the flag changes. The cards and their request are read inside `load`
  // without being dependencies, so a load that ends with no cards doesn't start another by itself.
  useEffect(() => load(), [isOn]);

  const { isEnrolled } = status;
  const facts = { isEnrolled, screenContext, ...viewed };
  useFocusEvent('Loyalty - Gift Cards Carrousel - Viewed', facts);

  const showAll = () => {
    if (isEnrolled) NavigationService.navigate('loyaltyGiftCards');
    else askToJoinForGiftCards(screenContext);
  };
  // Logs the facts as they stand at the press, then goes on. The footer button calls `showAll`
  // directly, without this event.
  const pressHeader = () => {
    amplitudeClient.logEventWithProps('Loyalty - Open Gift Card Screen - Pressed', facts);
    showAll();
  };

  // Stands below the hooks, since React needs the same ones at each render. As an empty store
  // hides the whole section, the placeholders and the error card show only while cards are already
  // held, as in a reload.
  if (!isOn || giftCards.length === 0) return null;

  // A failure comes before loading: if the status has failed while the cards are still on their
  // way, the error card shows.
  const renderCards = () => {
    if (hasFailed) return <LMDefaultErrorCard onPress={retry} />;
    if (isFetching) {
      return (
        <View style={[s.flx_row, s.of_hidden, s.pl3]}>
          {[0, 1, 2].map(index => (
            <View key={index} style={s.mr2}>
              <LoyaltyGiftCardLoading />
            </View>
          ))}
        </View>
      );
    }
    // The footer button comes with tiers and without auto scroll, which is the case where
    // `useGiftCardsToShow` cuts the row to eight cards.
    return (
      <StoreRow
        {...listProps}
        ref={list}
        data={cards}
        itemWidth={GIFT_CARD_WIDTH_CAROUSEL}
        keyExtractor={keyOf}
        scrollEnabled={!autoScroll}
        renderItem={({ item }) => (
          <View style={s.mr2}>
            <LoyaltyGiftCard
              giftCard={item}
              locked={isLocked(item)}
              screenContext={screenContext}
            />
          </View>
        )}
        ListFooterComponentStyle={s.jcc}
        ListFooterComponent={
          isTiered && !autoScroll ? (
            <LMButton
              small
              type="primary-dark"
              I18nId="loyaltyV2.giftCards.viewAll"
              onPress={showAll}
              style={s.mh3}
            />
          ) : null
        }
      />
    );
  };

  return (
    <View style={containerStyle} testID="loyaltyGiftCardSection">
      {hideHeader ? null : (
        <LoyaltySectionHeader
          title={t('loyaltyV2.giftCards.sectionTitle')}
          subTitle={hideSubTitle ? '' : getSubTitle(status)}
          disableButton={isFetching || hasFailed}
          onPress={pressHeader}
          containerStyle={s.mb2}
        />
      )}
      {renderCards()}
    </View>
  );
};
