import { TouchableOpacity } from 'react-native';

import { getIsFlexRedesignEnabled } from '#/core/featureFlags/selectors';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NavigationService } from '#/core/navigation/NavigationService';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCreditLimitToShow } from '#/features/account/creditLimit/selectors';

/** Says what the amount above it is; a press explains it. */
export const AvailableToSpendInfo = () => {
  const amount = useAppSelector(getCreditLimitToShow);
  const isFlex = useAppSelector(getIsFlexRedesignEnabled);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      hitSlop={HIT_SLOP}
      onPress={() => NavigationService.navigate('creditLimitDisclaimer', { amount })}
      style={[s.flx_row, s.aic, s.asfs, s.mt2]}
      testID="creditLimit"
    >
      <LMText
        I18nId={isFlex ? 'myLumora.payin4AvailableToSpend' : 'myLumora.availableToSpend'}
        style={[s.f6, s.gray50, s.mr1]}
      />
      <InfoIconItalic color={palette.gray50} size={16} testID="infoIcon" />
    </TouchableOpacity>
  );
};
