import { Keyboard, type TextInputProps, View } from 'react-native';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { LMValidatedDateInput } from '#/core/sharedComponents/dates/LMValidatedDateInput';
import { LMValidatedNewDateInput } from '#/core/sharedComponents/dates/LMValidatedNewDateInput';
import { LMSmallHintText } from '#/core/sharedComponents/inputs/LMSmallHintText';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import type { Fields } from './useFieldsWithNotes';

const Note = ({ text }: { text?: string }) =>
  text ? <LMSmallHintText accessibilityLiveRegion="polite">{text}</LMSmallHintText> : null;

interface TextProps extends Pick<TextInputProps, 'maxLength' | 'keyboardType' | 'editable'> {
  field: ReturnType<Fields['text']>;
  placeholderId: string;
}

/** In a box, or on a line in the older forms. */
export const DocumentText = ({ field: { note, ...field }, placeholderId, ...rest }: TextProps) => {
  const props = {
    returnKeyType: 'done',
    placeholder: t(placeholderId),
    ...field,
    ...rest,
  } as const;
  return (
    <>
      {useAppSelector(getRegistrationRedesignV1Enabled) ? (
        <LMValidatedTextInput {...props} />
      ) : (
        <LMValidatedInput {...props} wrapperStyle={s.mt2} />
      )}
      <Note text={note} />
    </>
  );
};

interface DateProps {
  field: ReturnType<Fields['date']>;
  labelId: string;
  hideDay?: boolean;
  editable?: boolean;
  onComplete?: () => void;
}

export const stayInField = () => {};

export const DocumentDate = ({
  field: { note, ...field },
  labelId,
  hideDay,
  onComplete = Keyboard.dismiss,
  ...older
}: DateProps) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  const props = {
    ...field,
    accessibilityLabel: t(labelId),
    hideDay,
    // Not at once: browsers would leave the field before its last digit is in the record.
    onComplete: () => setTimeout(onComplete),
  };
  return (
    <View style={isRedesigned ? s.mt3 : s.mt4}>
      <LMText I18nId={labelId} style={[s.f6, isRedesigned ? s.b : s.darkGray]} />
      {isRedesigned ? (
        <LMValidatedNewDateInput {...props} completesEarly={false} />
      ) : (
        <LMValidatedDateInput {...props} {...older} />
      )}
      <Note text={note} />
    </View>
  );
};
