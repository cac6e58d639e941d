/*
 * Lets a user correct personal details and send them again. The state and the submit come from
 * useProfileForm, ProfileFields shows the inputs, and the button stays disabled until the form is
 * complete. While a request is being posted, a loading view takes the place of the page.
 */
import { amplitudeClient } from '../../analytics/facade';
import { LMKeyboardAwareScrollView } from '../../sharedComponents/containers/LMKeyboardAwareScrollView';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';
import { CheckBody, Paragraph } from '../page/CheckPage';
import { ButtonV2 } from '../page/controls';
import { getIsPosting } from '../selectors';
import { ProfileFields } from './ProfileFields';
import { useProfileForm } from './useProfileForm';

export const ProfileForm = () => {
  // Called before the early return, as hooks must run in the same order on every render. Its state
  // belongs to this component, so it outlives the inputs, which unmount while the loading view
  // shows.
  const form = useProfileForm();
  const isPosting = useAppSelector(getIsPosting);
  const submit = () => {
    amplitudeClient.logEvent('Resubmit your details - Continue - Clicked');
    form.submit();
  };

  if (isPosting) return <LMLoadingContainer isLoading />;
  return (
    <LMKeyboardAwareScrollView
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[s.pt5, { flexGrow: 1 }]}
    >
      <CheckBody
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
      </CheckBody>
    </LMKeyboardAwareScrollView>
  );
};
