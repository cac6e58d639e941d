/*
 * Holds the pieces that the document forms are put together from: two closed faces for a picker, a
 * help link and a foot for either policy. They keep no state; texts and callbacks come in as
 * props. The faces react to no press themselves, so whatever opens the list has to wrap them.
 */
import { View } from 'react-native';

import { DISPLAY_ONLY } from '../../../address/form/displayOnly';
import { ChevronIconThin } from '../../../icons/ChevronIconThin';
import { LMBlueLink } from '../../../sharedComponents/buttons/LMBlueLink';
import { LMButton } from '../../../sharedComponents/buttons/LMButton';
import { LMTextInput } from '../../../sharedComponents/inputs/LMTextInput';
import { LMLegalFooter } from '../../../sharedComponents/rows/LMLegalFooter';
import { LMErrorText } from '../../../sharedComponents/text/LMErrorText';
import { LMText } from '../../../sharedComponents/text/LMText';
import { palette } from '../../../styles/palette';
import { s, sizes } from '../../../styles/tachyons';
import { SkipLink } from '../../components/SkipLink';
import { ButtonV2 } from '../../page/controls';

interface ChoiceProps {
  /**
   * The choice made so far. Without one the placeholder shows, on a line in gray; a fixed line
   * stays gray even with a choice, as a sign that it can't be changed.
   */
  label?: string;
  placeholder?: string;
}

interface FootProps {
  /**
   * The id of the button's text, not of the foot as a whole.
   */
  I18nId: string;
  onVerify: () => void;
}

/** What the sets of the second policy take beside their record. */
export interface PolicyV2Props {
  /**
   * Runs from the skip link under the button.
   */
  onClose: () => void;
  /**
   * Null, undefined and an empty text leave no gap: the error line is then not rendered.
   */
  errorMessage?: string | null;
}

/** The field of a picker, on a line. */
export const ChoiceLine = ({
  label,
  placeholder,
  isFixed,
}: ChoiceProps & { isFixed?: boolean }) => (
  <View style={[s.flx_row, s.aic, s.bb, s.b__darkGray, s.mt3, s.pv2]}>
    <LMText style={[s.flx_i, s.f4, label && !isFixed ? s.offBlack : s.gray60]}>
      {label || placeholder}
    </LMText>
    <ChevronIconThin
      direction="down"
      size={sizes.h1}
      color={isFixed ? palette.gray : palette.darkGray}
    />
  </View>
);

/** The same in a box. */
export const ChoiceBox = ({ label, placeholder }: ChoiceProps) => (
  <LMTextInput {...DISPLAY_ONLY} standardPlaceholder value={label ?? ''} placeholder={placeholder}>
    <View style={[s.absolute, s.jcc, s.top_3, s.right_3, s.bottom_0]}>
      <ChevronIconThin direction="down" size={sizes.h1} />
    </View>
  </LMTextInput>
);

export const HelpLink = ({ onPress }: { onPress: () => void }) => (
  <View style={[s.mt3, s.aifs]}>
    <LMBlueLink I18nId="idCheck.formFields.help" onPress={onPress} />
  </View>
);

/**
 * Puts the legal lines under the button and offers neither an error nor a way to skip.
 */
export const Foot = ({ I18nId, onVerify }: FootProps) => (
  <>
    <LMButton I18nId={I18nId} onPress={onVerify} style={s.mt4} />
    <LMLegalFooter style={[s.mt3, s.jcc]} />
  </>
);

/**
 * The error stands right above the button, so it is in sight where the user tries again.
 */
export const FootV2 = ({ I18nId, onVerify, onClose, errorMessage }: FootProps & PolicyV2Props) => (
  <View style={s.mt4}>
    {errorMessage ? <LMErrorText style={[s.f6, s.mb3]}>{errorMessage}</LMErrorText> : null}
    <ButtonV2 I18nId={I18nId} onPress={onVerify} />
    <SkipLink onPress={onClose} />
  </View>
);
