import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import { SkipLink } from '../../components/SkipLink';
import { ProfileFields } from '../../resubmit/ProfileFields';
import { useProfileForm } from '../../resubmit/useProfileForm';
import { getIsPosting } from '../../selectors';
import { AuPage, CheckButton } from '../views/AuPage';

/** Corrects the profile for another check. The back button is off here, so it needs its own way out. */
export const EditView = ({ onClose }: { onClose: () => void }) => {
  const form = useProfileForm();
  const updateError = useAppSelector(getErrorMessage);
  return (
    <AuPage
      titleId="idCheck.auCreditHeader.edit"
      textId="register.nameContainer.subHeader"
      isLoading={useAppSelector(getIsPosting)}
      foot={
        <>
          <CheckButton
            I18nId="idCheck.auCreditHeader.continue"
            disabled={!form.isComplete}
            onPress={form.submit}
          />
          <SkipLink onPress={onClose} />
        </>
      }
    >
      <ProfileFields form={form} />
      {updateError && !form.addressRow.error ? (
        <LMErrorText style={s.mt3}>{updateError}</LMErrorText>
      ) : null}
    </AuPage>
  );
};
