import { getLoginWithPhoneNumberEnabled } from '../../featureFlags/selectors';
import { useAppSelector } from '../../state/hooks';
import { LoginContainer } from './LoginContainer';
import { LoginWithPhoneNumberContainer } from './LoginWithPhoneNumberContainer';

export const LoginMain = () =>
  useAppSelector(getLoginWithPhoneNumberEnabled) ? (
    <LoginWithPhoneNumberContainer />
  ) : (
    <LoginContainer />
  );
