import { SectionList, View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { EmptyOffersSection } from '../offers/EmptyOffersSection';
import {
  getExpiredOffers,
  getFilteredNuvraAffiliateOffersByStatus,
  getGroupedStackableOffers,
  getMappedStackableOffers,
  getNuvraAffiliateOffers,
  getOffers,
  getRedeemedOffers,
} from '../offers/selectors';
import { StackableOffersSection } from '../stacking/StackableOffersSection';
import { LOYALTY_OFFERS_STATUSES, type LoyaltyOffer } from '../types';
import { OffersGrid, OffersGridLoading } from './OffersGrid';

interface Section {
  kind: 'stackable' | 'unstackableActive' | 'past';
  title: string;
  /** One item, which holds the section's grid. */
  data: LoyaltyOffer[][];
}

const getExpiredDiscounts = getFilteredNuvraAffiliateOffersByStatus(
  LOYALTY_OFFERS_STATUSES.EXPIRED,
);

const useSections = (): Section[] => {
  const stackable = useAppSelector(getMappedStackableOffers);
  const { unstackableActiveOffers } = useAppSelector(getGroupedStackableOffers);
  const expired = useAppSelector(getExpiredOffers);
  const expiredDiscounts = useAppSelector(getExpiredDiscounts);
  const redeemed = useAppSelector(getRedeemedOffers);
  return [
    ...stackable.map(({ title, data }) => ({ kind: 'stackable' as const, title, data: [data] })),
    { kind: 'unstackableActive', title: '', data: [unstackableActiveOffers] },
    { kind: 'past', title: '', data: [[...expired, ...expiredDiscounts, ...redeemed]] },
  ];
};

const hasOffers = ({ data }: Section) => data[0].length > 0;

const SectionHeader = ({ section }: { section: Section }) => {
  if (section.kind === 'stackable') {
    return (
      <StackableOffersSection merchantName={section.title} stackableOffers={section.data[0]} />
    );
  }
  if (section.kind !== 'past' || !hasOffers(section)) return null;
  return (
    <LMText
      I18nId="loyaltyV2.activeOffersScreen.pastOffersTitle"
      accessibilityRole="header"
      numberOfLines={2}
      style={[s.f3, s.b, s.ph3, s.pt4, s.pb3]}
    />
  );
};

/** Merchants whose offers can be combined, the other active offers, and the past ones. */
export const AllOffers = () => {
  const sections = useSections();
  const own = useAppSelector(getOffers);
  const affiliate = useAppSelector(getNuvraAffiliateOffers);
  const isFetching = own.isFetching || affiliate.isFetching;

  const renderFooter = (section: Section) => {
    if (isFetching) return <OffersGridLoading count={6} />;
    if (section.kind === 'past' || hasOffers(section)) return null;
    return (
      <View style={s.aic}>
        <EmptyOffersSection />
      </View>
    );
  };
  return (
    <SectionList
      sections={sections}
      keyExtractor={(_, index) => String(index)}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={SectionHeader}
      renderItem={({ item, section }) => (
        <View
          style={[section.kind !== 'past' && s.pt3, section.kind === 'stackable' && s.bg_gray96]}
        >
          <OffersGrid offers={item} />
        </View>
      )}
      renderSectionFooter={({ section }) => renderFooter(section)}
      style={s.flx_i}
    />
  );
};
