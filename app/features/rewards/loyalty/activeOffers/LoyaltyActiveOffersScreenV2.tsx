import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMTouchableChip } from '#/core/sharedComponents/buttons/LMTouchableChip';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getNuvraAffiliateOffers } from '../actions';
import { getUserOffersCountText } from '../offers/offerTexts';
import {
  getActivatedOffers,
  getActiveOffersIncludingAffiliate,
  getFilteredNuvraAffiliateOffersByStatus,
  getNuvraShapedAffiliateOffers,
  getOffers,
} from '../offers/selectors';
import { LOYALTY_OFFERS_STATUSES } from '../types';
import { AllOffers } from './AllOffers';
import { OffersGrid } from './OffersGrid';
import { OffersPage } from './OffersPage';

const FILTERS = ['allOffers', 'nuvraOffers', 'discountCodes'] as const;

type ActiveOffersFilter = (typeof FILTERS)[number];

const chips = { rowGap: 8 };

const getActiveDiscounts = getFilteredNuvraAffiliateOffersByStatus(
  LOYALTY_OFFERS_STATUSES.ACTIVATED,
);

/** Who comes by a link has seen none of the sections that load the codes. */
const useDiscountCodes = () => {
  const dispatch = useAppDispatch();
  const isEmpty = useAppSelector(getNuvraShapedAffiliateOffers).length === 0;
  const [isMissing] = useState(isEmpty);
  useEffect(() => {
    if (isMissing) dispatch(getNuvraAffiliateOffers(true));
  }, [dispatch, isMissing]);
};

const FilteredOffers = ({ filter }: { filter: ActiveOffersFilter }) => {
  const nuvraOffers = useAppSelector(getActivatedOffers);
  const discountCodes = useAppSelector(getActiveDiscounts);
  if (filter === 'allOffers') return <AllOffers />;
  return (
    <ScrollView key={filter} style={s.flx_i}>
      <OffersGrid offers={filter === 'nuvraOffers' ? nuvraOffers : discountCodes} />
    </ScrollView>
  );
};

export const LoyaltyActiveOffersScreenV2 = ({ onBack }: { onBack: () => void }) => {
  const [chosen, setChosen] = useState<ActiveOffersFilter>('allOffers');
  const count = useAppSelector(getActiveOffersIncludingAffiliate).length;
  const { hasDoneFirstFetch } = useAppSelector(getOffers);
  useDiscountCodes();
  return (
    <OffersPage onBack={onBack} shareContext="Active offers leaf page">
      <LMTitleText I18nId="loyaltyV2.activeOffersScreen.activeTitleV2" style={s.ph3} />
      <View style={[s.aifs, s.ph3, s.mt1]}>
        <LMMarkupText loading={!hasDoneFirstFetch} style={s.f5}>
          {getUserOffersCountText(count)}
        </LMMarkupText>
      </View>
      <View style={[s.flx_row, s.flx_wrap, s.ph3, s.mt3, s.mb3, chips]}>
        {FILTERS.map(filter => (
          <LMTouchableChip
            key={filter}
            text={t(`loyaltyV2.activeOffersScreen.${filter}Filter`)}
            onPress={() => setChosen(filter)}
            chipStyle={filter === chosen && s.bg_primary}
          />
        ))}
      </View>
      <FilteredOffers filter={chosen} />
    </OffersPage>
  );
};
