import { View, type ViewStyle } from 'react-native';

import { CheckIcon } from '#/core/icons/CheckIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const box: ViewStyle = { minHeight: 48, columnGap: 8 };

/** In place of the button that has claimed the offer. */
export const AppliedMark = () => (
  <View accessible style={[s.flx_row, s.aic, s.jcc, s.mt3, s.br4, s.bg_gray96, box]}>
    <CheckIcon size={16} color={palette.gray50} />
    <LMText
      I18nId="loyaltyV2.offers.activateOffer.offerAppliedButton"
      style={[s.f5, s.b, s.gray50]}
    />
  </View>
);
