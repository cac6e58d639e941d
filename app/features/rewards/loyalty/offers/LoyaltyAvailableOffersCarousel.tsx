import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LoyaltySectionHeader } from './LoyaltySectionHeader';
import { OffersRow } from './OffersRow';
import { getOffersAvailable } from './selectors';
import { useOffersCarousel } from './useOffersCarousel';

interface Props {
  title: string;
  /** May hold bold markup. */
  subTitle?: string;
  screenContext: string;
  style?: StyleProp<ViewStyle>;
}

/** The offers to claim. The two carousels differ in the name of their event. */
const makeCarousel = (viewedEvent: string) =>
  function OffersCarousel({ title, subTitle, screenContext, style }: Props) {
    const offers = useAppSelector(getOffersAvailable);
    const { isOn, showAll, ...row } = useOffersCarousel(screenContext, viewedEvent);
    if (!isOn || (offers.length === 0 && !row.isFetching)) return null;
    return (
      <View style={[s.mt3, style]}>
        <LoyaltySectionHeader
          title={title}
          subTitle={subTitle}
          disableButton={row.isFetching || row.hasFailed}
          onPress={() => showAll()}
        />
        <OffersRow {...row} offers={offers} screenContext={screenContext} />
      </View>
    );
  };

export const LoyaltyAvailableOffersCarousel = makeCarousel(
  'Loyalty - Available offers Carrousel - Viewed',
);
export const LoyaltyNuvraOffersCarousel = makeCarousel(
  'Loyalty - Available offers carousel - Viewed',
);
