/*
 * Draws the box of several lines in which a problem is described; the caller holds the text and
 * sets the height.
 */
import { t } from '#/core/i18n/I18n';
import { LMTextInput, type LMTextInputProps } from '#/core/sharedComponents/inputs/LMTextInput';

interface Props extends Pick<LMTextInputProps, 'value' | 'onChangeText' | 'maxLength'> {
  height: number;
}

/**
 * The caller's props are spread first, so the fixed ones below win. With blurAndSubmit the return
 * key closes the keyboard and adds no line break.
 */
export const CommentField = ({ height, ...rest }: Props) => (
  <LMTextInput
    {...rest}
    multiline
    returnKeyType="done"
    submitBehavior="blurAndSubmit"
    placeholder={t('orders.reportProblem.describe')}
    style={{ height, textAlignVertical: 'top' }}
  />
);
