import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { deactivateConsumer } from '../actions';
import { getIsPosting } from '../selectors';
import { AccountPage } from './AccountPage';

interface Props {
  /** A link may bring none. */
  reason?: string;
}

export const DeactivationFormVerify = ({ reason = '' }: Props) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const [deactivate, isPosting] = useActOnce(() => {
    amplitudeClient.logEvent('Pressed Confirm Deactivate Account with Password');
    dispatch(deactivateConsumer(reason));
  }, useAppSelector(getIsPosting));

  return (
    <AccountPage
      header="consumer.deactivateAccount.mainPage.header"
      paragraphs={['consumer.deactivateAccount.mainPage.body-4']}
      buttons={
        <>
          <LMButton
            semiRounded
            I18nId="consumer.deactivateAccount.mainPage.cta-2"
            loading={isPosting}
            onPress={deactivate}
            testID="deactivateButton"
          />
          <LMButton
            semiRounded
            type="transparent-dark"
            I18nId="consumer.deactivateAccount.mainPage.cta-cancel"
            disabled={isPosting}
            onPress={goBack}
            testID="cancelButton"
          />
        </>
      }
    />
  );
};
