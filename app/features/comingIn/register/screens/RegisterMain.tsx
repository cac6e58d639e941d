import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { useAppSelector } from '#/core/state/hooks';
import { RegisterContainer } from '../account/RegisterContainer';
import type { RegisterParams } from '../registerOptions';
import { RegistrationContainer } from './RegistrationContainer';

/** Where every sign-up starts. Its params are for its header. */
export const RegisterMain = (_params: RegisterParams) =>
  useAppSelector(getRegistrationRedesignV1Enabled) ? (
    <RegistrationContainer />
  ) : (
    <RegisterContainer />
  );
