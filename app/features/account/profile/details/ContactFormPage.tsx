import type { ReactNode } from 'react';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';
import { s } from '#/core/styles/tachyons';

interface Props {
  header: string;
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
