import { TouchableOpacity } from 'react-native';

import { getCreditLimitToShow } from '../../creditLimit/selectors';
import { getIsFlexRedesignEnabled } from '../../featureFlags/selectors';
import { InfoIconItalic } from '../../icons/InfoIconItalic';
import { NavigationService } from '../../navigation/NavigationService';
import { HIT_SLOP } from '../../sharedComponents/buttons/hitSlop';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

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
