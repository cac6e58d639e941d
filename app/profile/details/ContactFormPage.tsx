/*
 * Lays out a page for editing one contact detail: the caller's field with an update button beneath
 * it. The page holds no state of its own; the caller owns the form and the submission.
 */
import type { ReactNode } from 'react';

import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';
import { s } from '../../styles/tachyons';

interface Props {
  header: string;
  /**
   * isPosting just swaps the button's label to the verifying text. Whether the button can be
   * pressed depends on canSubmit alone.
   */
  form: { isPosting: boolean; canSubmit: boolean };
  onSubmit: () => void;
  /** The field. */
  children: ReactNode;
}

export const ContactFormPage = ({ header, form, onSubmit, children }: Props) => (
  <LMLoadingContainer
    scroll
    keyboardShouldPersistTaps="handled"
    header={header}
    style={pageMargins}
  >
    {children}
    <LMButton
      semiRounded
      I18nId={
        form.isPosting ? 'consumer.deliveryAddress.verifying' : 'consumer.deliveryAddress.update'
      }
      disabled={!form.canSubmit}
      onPress={onSubmit}
      style={s.mv4}
      testID="submitContactDetail"
    />
  </LMLoadingContainer>
);
