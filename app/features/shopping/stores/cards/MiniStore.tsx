import { type TextStyle, View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import { MINI_SHOP_CARD_WIDTH } from '../shopLayoutConstants';
import { SmallCard } from './SmallCard';
import { OfferPill } from './StoreBadges';
import type { StoreView } from './types';

interface Props extends StoreView {
  /** How far the offer's press area reaches to the sides and down. */
  offerReach?: number;
}

// Its insets keep the tight lines from cutting off accents and descenders.
const name: TextStyle = { lineHeight: sizes.f5, paddingVertical: 2 };

/** The row of the two-row carousels, for cards and for the feed's tiles. */
export const MiniStore = ({ offerReach: reach = 10, ...view }: Props) => (
  <SmallCard view={view} size={MINI_SHOP_CARD_WIDTH} style={[s.flx_row, s.aic]}>
    <View style={[s.flx_i, s.pl2]}>
      <LMText numberOfLines={2} style={[s.b, s.f5, name]}>
        {view.store.name}
      </LMText>
      {view.offerBadge ? (
        <OfferPill
          badge={view.offerBadge}
          hitSlop={{ top: 1, left: reach, right: reach, bottom: reach }}
          style={[s.mt1, s.mb0]}
          textStyle={s.f7}
        />
      ) : null}
    </View>
  </SmallCard>
);
