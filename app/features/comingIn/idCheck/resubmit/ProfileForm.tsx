import { amplitudeClient } from '#/core/analytics/facade';
import { useBackButton } from '#/core/navigation/useBackButton';
import { LMKeyboardAwareScrollView } from '#/core/sharedComponents/containers/LMKeyboardAwareScrollView';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getErrorMessage } from '#/features/account/consumer/selectors';
import { CheckBody, Paragraph } from '../page/CheckPage';
import { ButtonV2, CornerCross } from '../page/controls';
import { getIsPosting } from '../selectors';
import { ProfileFields } from './ProfileFields';
import { useProfileForm } from './useProfileForm';

export const ProfileForm = ({ onClose }: { onClose: () => void }) => {
  const form = useProfileForm();
  const isPosting = useAppSelector(getIsPosting);
  const updateError = useAppSelector(getErrorMessage);
  useBackButton(onClose, !isPosting);
  const submit = () => {
    amplitudeClient.logEvent('Resubmit your details - Continue - Clicked');
    form.submit();
  };

  if (isPosting) return <LMLoadingContainer isLoading />;
  return (
    <LMKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1 }}
    >
      <CheckBody
        corner={<CornerCross onPress={onClose} />}
        headingId="idCheck.resubmitProfile.header"
        foot={
          <ButtonV2
            I18nId="idCheck.resubmitProfile.button"
            disabled={!form.isComplete}
            onPress={submit}
          />
        }
      >
        <Paragraph I18nId="idCheck.resubmitProfile.description" />
        <ProfileFields form={form} />
        {updateError && !form.addressRow.error ? (
          <LMErrorText style={[s.f6, s.mt3]}>{updateError}</LMErrorText>
        ) : null}
      </CheckBody>
    </LMKeyboardAwareScrollView>
  );
};
