import { isOpen } from '#/core/navigation/presence';
import { sizes } from '#/core/styles/tachyons';
import { SharingTip } from '../sharing/SharingTip';

const style = { left: 0, right: 0, width: '100%' } as const;

/** Over an offer's sheet, above its share button. In a shop it would hide the browser's bar. */
export const OffersBottomSheetTooltip = () =>
  isOpen('inAppBrowser') ? null : (
    <SharingTip
      I18nId="loyaltyV2.dealSharing.shareButtonBottomSheetTooltip"
      triangleRight={1.4 * sizes.h2}
      style={style}
    />
  );
