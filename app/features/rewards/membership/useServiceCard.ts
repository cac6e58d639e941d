import { useEffect } from 'react';

import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { quietFetch } from '#/features/inStore/lumoraCard/flows/getCard';
import { getHasLumoraCardWalletToken } from '#/features/inStore/lumoraCard/selectors';

/** Loads the service card unless the app knows of one in a wallet. Tells whether it does. */
export const useServiceCard = () => {
  const dispatch = useAppDispatch();
  const hasWalletToken = useAppSelector(getHasLumoraCardWalletToken);
  useEffect(() => {
    if (!hasWalletToken) dispatch(quietFetch());
  }, [dispatch, hasWalletToken]);
  return hasWalletToken;
};
