import { memo } from 'react';
import { View } from 'react-native';

import { settings } from '#/core/config/settings';
import { useHadFreeMoment } from '#/core/helpers/useHadFreeMoment';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import {
  getActiveLumoraCardName,
  getShouldShowMemberActive,
} from '#/features/rewards/membership/activeMemberSelectors';
import { LumoraCardInStoreCategoryCarousel } from '../inStore/nearby/LumoraCardInStoreCategoryCarousel';
import { NearbyStores } from '../inStore/nearby/NearbyStores';
import { CashbackSection } from './pieces/CashbackSection';
import { HowItWorksLink } from './pieces/HowItWorksLink';
import { MAP_BUTTON_ROOM } from './pieces/InStoreMapButton';
import { InStoreSearchBar } from './pieces/InStoreSearchBar';
import { LumoraCardUserLocation } from './pieces/LumoraCardUserLocation';
import { InStoreBanners } from './prompts/InStoreBanners';
import type { Nearby } from './useNearbyStores';

interface Props extends Nearby {
  isSummaryLoading: boolean;
}

const MIN_HEIGHT = 500;

/** What lies below the fold follows the head of the sheet. */
export const InStoreBody = memo(function InStoreBody({
  isSummaryLoading,
  carousels,
  isLoading,
  isLocating,
  noNearbyStore,
  retry,
}: Props) {
  const isHeadDrawn = useHadFreeMoment(isSummaryLoading);
  const country = useAppSelector(getCountryCode);
  const isMember = useAppSelector(getShouldShowMemberActive);
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  const paddingBottom = isSummaryLoading || noNearbyStore ? 0 : MAP_BUTTON_ROOM;

  const locationAndSearch = (
    <View style={isMember && s.mt2}>
      <LumoraCardUserLocation loading={isLocating} />
      {isLoading || noNearbyStore ? <LMSeparator /> : <InStoreSearchBar />}
    </View>
  );
  return (
    <View style={[s.bg_white, { flexGrow: 1, minHeight: MIN_HEIGHT, paddingBottom }]}>
      {isMember ? <CashbackSection /> : locationAndSearch}
      {isSummaryLoading ? null : (
        <InStoreBanners activeLMCardName={activeLMCardName} noNearbyStore={noNearbyStore} />
      )}
      {isMember ? locationAndSearch : <CashbackSection />}
      {isHeadDrawn ? (
        <>
          <LumoraCardInStoreCategoryCarousel noNearbyStore={noNearbyStore} />
          <NearbyStores
            carousels={carousels}
            isLoading={isLoading}
            noNearbyStore={noNearbyStore}
            onRetry={retry}
          />
        </>
      ) : null}
      {!isSummaryLoading && country === 'GB' ? <HowItWorksLink appName={settings.appName} /> : null}
      {!isSummaryLoading && country === 'US' && isMember ? (
        <LMText I18nId="POS.card.inStore.disclaimer" style={[s.f8, s.gray30, s.pa3]} />
      ) : null}
    </View>
  );
});
