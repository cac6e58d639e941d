import { useEffect, useState } from 'react';

import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { useIsLoading } from '#/core/state/loading/useIsLoading';
import { s } from '#/core/styles/tachyons';
import { GET_CREDIT_LIMIT_REQUEST, getCreditLimit } from '#/features/account/creditLimit/actions';
import { getIsGuest } from '#/features/service/device/selectors';
import { AccountCards } from '../components/AccountCards';
import { MyLumoraGuest } from '../components/MyLumoraGuest';

// One element, so that nothing draws it a second time.
const loader = <LMLoadingContainer isLoading style={s.bg_white} />;

const Account = () => {
  const dispatch = useAppDispatch();
  const isLoading = useIsLoading(GET_CREDIT_LIMIT_REQUEST);
  const [hasLoaded, setHasLoaded] = useState(false);
  if (!isLoading && !hasLoaded) setHasLoaded(true);

  useEffect(() => {
    dispatch(getCreditLimit());
  }, [dispatch]);

  return hasLoaded ? <AccountCards /> : loader;
};

/** A remembered e-mail leads here after a sign-out too, where nothing would ever load. */
export const MyLumoraScreen = () => (useAppSelector(getIsGuest) ? <MyLumoraGuest /> : <Account />);
