import { getLoginWithPhoneNumberEnabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { LoginContainer } from './LoginContainer';
import { LoginWithPhoneNumberContainer } from './LoginWithPhoneNumberContainer';

export const LoginMain = () =>
  useAppSelector(getLoginWithPhoneNumberEnabled) ? (
    <LoginWithPhoneNumberContainer />
  ) : (
    <LoginContainer />
  );
