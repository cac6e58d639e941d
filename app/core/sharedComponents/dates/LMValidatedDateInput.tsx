import { Fragment, type ReactNode, type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { useFontScale } from '#/core/styles/fontScale';
import { s, sizes } from '#/core/styles/tachyons';
import { FieldError } from '../inputs/FieldError';
import { LMSmallHintText } from '../inputs/LMSmallHintText';
import { LMValidatedInput, type LMValidatedInputProps } from '../inputs/LMValidatedInput';
import { LMText } from '../text/LMText';
import { PLACEHOLDER_IDS } from './placeholders';
import { useDateFields } from './useDateFields';

/** Three fields and two slashes in a row of a phone. */
const MAX_SCALE = 1.4;

/** What isn't named here goes to each of the fields. */
interface Props extends Omit<LMValidatedInputProps, 'value' | 'onChange' | 'onChangeText' | 'ref'> {
  /** What the date is. */
  accessibilityLabel: string;
  /** Day/month/year. */
  value?: string | null;
  /** Called after each keystroke, with the unchanged date when it was refused. */
  onChange: (date: string) => void;
  onComplete?: () => void;
  isMonthFirst?: boolean;
  hideDay?: boolean;
  helper?: ReactNode;
  ref?: Ref<{ focus: () => void }>;
}

/** The fields of a date on a line. */
export const LMValidatedDateInput = ({
  value,
  onChange,
  onComplete,
  isMonthFirst = false,
  hideDay = false,
  helper,
  error,
  accessibilityLabel,
  testID,
  ref,
  ...rest
}: Props) => {
  const fields = useDateFields({
    value,
    onChange,
    onComplete: onComplete && (() => onComplete()),
    isMonthFirst,
    hideDay,
    label: accessibilityLabel,
  });
  useImperativeHandle(ref, () => ({ focus: () => fields[0].ref.current?.focus() }));
  const scale = Math.min(useFontScale(), MAX_SCALE);
  return (
    <View>
      <View style={[s.flx_row, s.aife]} testID={testID}>
        {fields.map(({ piece, ...field }, index) => (
          <Fragment key={piece}>
            {index > 0 ? (
              <LMText
                aria-hidden
                maxFontSizeMultiplier={MAX_SCALE}
                style={[s.f2, s.darkGray, s.mb2, s.pr2]}
              >
                /
              </LMText>
            ) : null}
            <LMValidatedInput
              keyboardType="numeric"
              {...rest}
              {...field}
              standardPlaceholder
              maxFontSizeMultiplier={MAX_SCALE}
              placeholder={t(PLACEHOLDER_IDS[piece])}
              testID={testID}
              containerStyle={[
                s.pr2,
                { width: (piece === 'year' ? sizes.w3 : sizes.w4 / 2.5) * scale },
              ]}
            />
          </Fragment>
        ))}
      </View>
      {error ? <FieldError error={error} /> : null}
      {helper && !error ? <LMSmallHintText>{helper}</LMSmallHintText> : null}
    </View>
  );
};
