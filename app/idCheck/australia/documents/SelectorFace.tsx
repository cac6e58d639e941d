/*
 * Draws the closed face of a picker, as a boxed input when the registration redesign is on and as
 * an underlined row otherwise. Both show the choice, or the placeholder while there is none, and
 * the same chevron.
 */
import { View } from 'react-native';

import { DISPLAY_ONLY } from '../../../address/form/displayOnly';
import { getRegistrationRedesignV1Enabled } from '../../../featureFlags/selectors';
import { ChevronIconThin } from '../../../icons/ChevronIconThin';
import { LMValidatedTextInput } from '../../../sharedComponents/inputs/LMValidatedTextInput';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppSelector } from '../../../state/hooks';
import { s, sizes } from '../../../styles/tachyons';

interface Props {
  placeholder: string;
  choice?: string;
}

/**
 * One element serves both looks and is made once, which works because nothing in it depends on
 * props or state.
 */
const chevron = <ChevronIconThin direction="down" size={sizes.h1} />;

/** How a choice looks while its list is closed. */
export const SelectorFace = ({ placeholder, choice }: Props) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  // The label on the outer View speaks for both looks: "Card colour" with "Green" chosen reads
  // "Card colour: Green". The boxed input is hidden from screen readers so that it is not read as
  // a second field.
  return (
    <View accessibilityLabel={choice ? `${placeholder}: ${choice}` : placeholder}>
      {isRedesigned ? (
        <View aria-hidden>
          <LMValidatedTextInput
            standardPlaceholder
            {...DISPLAY_ONLY}
            placeholder={placeholder}
            value={choice ?? ''}
          >
            <View style={[s.absolute, s.right_3, s.top_3, s.bottom_0, s.jcc]}>{chevron}</View>
          </LMValidatedTextInput>
        </View>
      ) : (
        <View style={[s.flx_row, s.aic, s.mt4, s.pv2, s.bb, s.b__darkGray]}>
          <LMText style={[s.flx_i, s.f4, !choice && s.darkGray]}>{choice || placeholder}</LMText>
          {chevron}
        </View>
      )}
    </View>
  );
};
