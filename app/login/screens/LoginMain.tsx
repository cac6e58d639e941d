import { useSelector } from 'react-redux';

import { getLoginWithPhoneNumberEnabled } from '../../featureFlags/selectors';
import { LoginContainer } from './LoginContainer';
import { LoginWithPhoneNumberContainer } from './LoginWithPhoneNumberContainer';

export const LoginMain = () =>
  useSelector(getLoginWithPhoneNumberEnabled) ? (
    <LoginWithPhoneNumberContainer />
  ) : (
    <LoginContainer />
  );
