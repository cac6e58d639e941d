import { useEffect } from 'react';

import { quietFetch } from '../lumoraCard/flows/getCard';
import { getHasLumoraCardWalletToken } from '../lumoraCard/selectors';
import { useAppDispatch, useAppSelector } from '../state/hooks';

/** Loads the service card unless the app knows of one in a wallet. Tells whether it does. */
export const useServiceCard = () => {
  const dispatch = useAppDispatch();
  const hasWalletToken = useAppSelector(getHasLumoraCardWalletToken);
  useEffect(() => {
    if (!hasWalletToken) dispatch(quietFetch());
  }, [dispatch, hasWalletToken]);
  return hasWalletToken;
};
