import { getShopAdsSlot2RefactorEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { ADS_SHOP_AD_SLOT2 } from '../constants';
import { AdUnit } from './AdUnit';

/** A slot that is filled with the list of all slots; only the shop's second may load on sight instead. */
export const AdEventsBySlot = ({ slotName }: { slotName: string }) => {
  const loadsOnSight = useAppSelector(getShopAdsSlot2RefactorEnabled);
  return (
    <AdUnit
      slotName={slotName}
      lazyLoading={loadsOnSight && slotName === ADS_SHOP_AD_SLOT2}
      style={s.mt3}
      marginHorizontal={0}
    />
  );
};
