import { useEffect, useRef } from 'react';

import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppDispatch, useAppSelector, useAppStore } from '#/core/state/hooks';
import { IsLoading } from '#/core/state/loading/selectors';
import type { RootState } from '#/core/state/types';
import { FETCH_PURCHASE_AGREEMENT_REQUEST, fetchPurchaseAgreement } from '../actions';
import type { PurchaseAgreementId } from '../types';

/** The slice's own flag and error may be the list's. */
const getIsOnItsWay = (state: RootState) => IsLoading(state, FETCH_PURCHASE_AGREEMENT_REQUEST);

/** Asks once for details that aren't held, and leaves for the list of orders when they can't be had. */
export const useAgreementCheck = (id: PurchaseAgreementId, hasDetails: boolean) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const isOnItsWay = useAppSelector(getIsOnItsWay);
  const stage = useRef<'new' | 'asked' | 'over'>('new');

  useEffect(() => {
    const state = store.getState();
    if (hasDetails) stage.current = 'over';
    if (stage.current === 'over' || isOnItsWay || getIsOnItsWay(state)) return;
    if (stage.current === 'new') {
      stage.current = 'asked';
      dispatch(fetchPurchaseAgreement(id));
      // An id that can't stand in a path has failed already.
      if (getIsOnItsWay(store.getState())) return;
    }
    stage.current = 'over';
    // A sign-out empties the slice while the screen is still drawn.
    if (store.getState().purchaseAgreement.currentPurchaseAgreementId === null) return;
    NavigationService.popToTop();
    NavigationService.navigate('ordersManagement');
  }, [dispatch, store, id, hasDetails, isOnItsWay]);
};
