import { useEffect, useRef } from 'react';

import { NavigationService } from '../../navigation/NavigationService';
import { useAppDispatch, useAppSelector, useAppStore } from '../../state/hooks';
import { IsLoading } from '../../state/loading/selectors';
import type { RootState } from '../../state/types';
import { FETCH_PURCHASE_AGREEMENT_REQUEST, fetchPurchaseAgreement } from '../actions';
import type { PurchaseAgreementId } from '../types';

/** The slice's own flag and error may be the list's. */
const getIsOnItsWay = (state: RootState) => IsLoading(state, FETCH_PURCHASE_AGREEMENT_REQUEST);

/** Asks once for details that aren't held, and leaves for the list of orders when they can't be had. */
export const useAgreementCheck = (id: PurchaseAgreementId, hasDetails: boolean) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isOnItsWay = useAppSelector(getIsOnItsWay);
  const stage = useRef<'asked' | 'left'>(undefined);

  useEffect(() => {
    if (hasDetails || isOnItsWay || getIsOnItsWay(store.getState())) return;
    if (!stage.current) {
      stage.current = 'asked';
      dispatch(fetchPurchaseAgreement(id));
    } else if (stage.current === 'asked') {
      stage.current = 'left';
      NavigationService.popToTop();
      NavigationService.navigate('ordersManagement');
    }
  }, [dispatch, store, id, hasDetails, isOnItsWay]);
};
