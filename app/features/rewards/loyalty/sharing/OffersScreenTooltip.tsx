import { Dimensions } from 'react-native';

import { sizes } from '#/core/styles/tachyons';
import { SharingTip } from './SharingTip';

const style = {
  top: sizes.h2,
  right: 0.4 * sizes.h1,
  width: Dimensions.get('window').width - sizes.h3,
};

/** Under the share button of the pages of offers. */
export const OffersScreenTooltip = () => (
  <SharingTip
    I18nId="loyaltyV2.dealSharing.shareButtonTooltip"
    trianglePointUp
    triangleRight={0.85 * sizes.h1}
    style={style}
  />
);
