import { TouchableOpacity } from 'react-native';

import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';

interface Props {
  I18nId: string;
  onPress: () => void;
}

/** An outlined answer that leads on. */
export const ChoiceRow = ({ I18nId, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[s.flx_row, s.aic, s.minh3, s.pa3, s.mb2, s.ba, s.b__gray80, s.br3]}
  >
    <LMText I18nId={I18nId} style={[s.flx_i, s.f5, s.mr2]} />
    <ChevronIconThin direction="right" size={16} />
  </TouchableOpacity>
);
