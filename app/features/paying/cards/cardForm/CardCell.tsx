import type { ReactNode, Ref } from 'react';
import { type TextInput, type TextInputProps, View } from 'react-native';

import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { useFontScale } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { type FieldPosition, getFieldBorderStyle } from './getFieldBorderStyle';

interface Props extends Omit<TextInputProps, 'style'> {
  position: FieldPosition;
  isHighlighted: boolean;
  /** Before the text. */
  mark?: ReactNode;
  /** After the text. */
  children?: ReactNode;
  ref?: Ref<TextInput>;
}

/** The whole number must be seen, beside the card's brand. */
const MAX_SCALE = 1.2;

/** A cell of the form's box with its field. */
export const CardCell = ({
  position,
  isHighlighted,
  mark,
  children,
  editable,
  multiline,
  ...rest
}: Props) => {
  const height = 1.1 * sizes.h2 * Math.min(useFontScale(), MAX_SCALE);
  return (
    <View
      style={[
        s.flx_row,
        s.aife,
        s.bg_white,
        s.ph3,
        s.pb2,
        getFieldBorderStyle(position, isHighlighted),
      ]}
    >
      {mark}
      <LMValidatedInput
        {...rest}
        editable={editable}
        borderless
        maxFontSizeMultiplier={MAX_SCALE}
        multiline={multiline}
        wrapperStyle={{ marginTop: -4 }}
        containerStyle={s.flx_i}
        customTextInputStyle={[
          s.bg_white,
          { height },
          // Several lines begin at the top; this one stands in the middle.
          multiline && { textAlignVertical: 'top', paddingTop: height / 6 },
          editable ? null : { color: palette.midGray },
        ]}
      >
        {children}
      </LMValidatedInput>
    </View>
  );
};
