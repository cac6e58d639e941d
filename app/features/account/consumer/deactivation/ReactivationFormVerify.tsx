import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { getIsFetchingAuth } from '#/features/comingIn/auth/selectors';
import { reactivateConsumer } from '../actions';
import { getIsPosting } from '../selectors';
import { AccountPage } from './AccountPage';

export const ReactivationFormVerify = () => {
  const dispatch = useAppDispatch();
  const isBusy = useAppSelector(state => getIsPosting(state) || getIsFetchingAuth(state));
  const [reactivate, isLoading] = useActOnce(() => {
    amplitudeClient.logEvent('Pressed Confirm Reactivate Account with Password');
    dispatch(reactivateConsumer());
  }, isBusy);

  return (
    <AccountPage
      header="consumer.reactivateAccount.mainPage.header"
      paragraphs={['consumer.reactivateAccount.mainPage.body-1']}
      buttons={
        <LMButton
          semiRounded
          I18nId="consumer.reactivateAccount.mainPage.cta-1"
          loading={isLoading}
          onPress={reactivate}
          testID="reactivateButton"
        />
      }
    />
  );
};
