import { memo } from 'react';
import { View } from 'react-native';

import { getIsShopInstoreOnlyTile, getStoreCardRedesignV2 } from '#/core/featureFlags/selectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import type { StoreRecord } from '../types';
import { StoreCardV1 } from './StoreCardV1';
import { StoreCardV2 } from './StoreCardV2';
import type { CardProps } from './types';
import { useStoreHeart } from './useStoreHeart';
import { useCardView } from './useStoreView';

interface StoreCardProps extends CardProps {
  /** As wide as its list, with the featured picture. */
  isFeatured?: boolean;
  displayFav?: boolean;
  isShopFeed?: boolean;
}

const Whereabouts = ({ location }: { location: NonNullable<StoreRecord['location']> }) => {
  const { fullAddress, distanceToUser } = location;
  const grey = [s.f6, s.gray60];
  return (
    <View style={s.flx_row}>
      <LMText numberOfLines={1} style={[grey, { flexShrink: 1 }]}>
        {fullAddress}
      </LMText>
      {distanceToUser ? (
        <LMText style={[grey, { flexShrink: 0 }]}>
          {fullAddress ? ` • ${distanceToUser}` : distanceToUser}
        </LMText>
      ) : null}
    </View>
  );
};

export const StoreCard = memo(function StoreCard(props: StoreCardProps) {
  const { item, context, categoryName, pageTitle, isFeatured, displayFav = true } = props;
  const isRedesigned = useAppSelector(getStoreCardRedesignV2);
  const shouldShowLeftIcon = useAppSelector(getIsShopInstoreOnlyTile);
  const isGuest = useAppSelector(getIsGuest);
  const cardView = useCardView(props);
  const heart = useStoreHeart(item, cardView.store, { categoryName, context, pageTitle });
  const view = { ...cardView, isFeatured, heart: displayFav && !isGuest ? heart : undefined };

  if (props.type === 'in-store') {
    return (
      <StoreCardV1 {...view} isInStore shouldShowLeftIcon={false}>
        <LMText numberOfLines={1} style={[s.b, s.f5, s.mt2]}>
          {item.name}
        </LMText>
        {item.location && context !== 'recently-viewed-carousel' ? (
          <Whereabouts location={item.location} />
        ) : null}
      </StoreCardV1>
    );
  }
  return isRedesigned ? (
    <StoreCardV2 {...view} isShopFeed={props.isShopFeed} />
  ) : (
    <StoreCardV1 {...view} shouldShowLeftIcon={shouldShowLeftIcon} />
  );
});
