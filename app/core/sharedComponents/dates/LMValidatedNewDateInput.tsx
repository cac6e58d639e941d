import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { type TextInput, type TextInputProps, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s, sizes } from '#/core/styles/tachyons';
import { FieldError } from '../inputs/FieldError';
import { LMSmallHintText } from '../inputs/LMSmallHintText';
import { LMValidatedTextInput } from '../inputs/LMValidatedTextInput';
import { PLACEHOLDER_IDS } from './placeholders';
import { useDateFields } from './useDateFields';

/** Two letters in a quarter of a phone's width. */
const MAX_SCALE = 1.6;

interface Props {
  /** Day/month/year. */
  value?: string | null;
  /** Called after each keystroke, with the unchanged date when it was refused. */
  onChange: (date: string) => void;
  /** Called with the date once it is whole. */
  onComplete?: (date: string) => void;
  /** Also with a day or a month that leaves a whole date. */
  completesEarly?: boolean;
  isMonthFirst?: boolean;
  hideDay?: boolean;
  helper?: ReactNode;
  error?: unknown;
  /** Runs when the year loses the focus. */
  frontendValidation?: () => void;
  /** Of the year. */
  onBlur?: TextInputProps['onBlur'];
  /** What the date is. */
  accessibilityLabel: string;
  testID?: string;
  /** Reaches the first field. */
  ref?: Ref<TextInput>;
}

/** The fields of a date in boxes. */
export const LMValidatedNewDateInput = ({
  value,
  onChange,
  onComplete,
  completesEarly = true,
  isMonthFirst = false,
  hideDay = false,
  helper,
  error,
  frontendValidation,
  onBlur,
  accessibilityLabel,
  testID,
  ref,
}: Props) => {
  const fields = useDateFields({
    value,
    onChange,
    onComplete,
    isMonthFirst,
    hideDay,
    completesEarly,
    label: accessibilityLabel,
  });
  useImperativeHandle(ref, () => fields[0].ref.current!);
  return (
    <View>
      <View style={[s.flx_row, { paddingRight: sizes.pr1 / 2 }]} testID={testID}>
        {fields.map(({ piece, ...field }) => (
          <LMValidatedTextInput
            key={piece}
            {...field}
            error={error}
            isNewDateInput
            keyboardType="numeric"
            maxFontSizeMultiplier={MAX_SCALE}
            placeholder={t(PLACEHOLDER_IDS[piece])}
            style={s.tl}
            wrapperStyle={piece === 'year' ? s.flx_2 : [s.flx_i, s.pr3]}
            testID={`dob_${piece}`}
            {...(piece === 'year' ? { frontendValidation, onBlur } : {})}
          />
        ))}
      </View>
      {error ? <FieldError error={error} /> : null}
      {helper && !error ? <LMSmallHintText>{helper}</LMSmallHintText> : null}
    </View>
  );
};
