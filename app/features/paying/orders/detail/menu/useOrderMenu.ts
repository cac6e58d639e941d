/*
 * Drives the order options sheet. The options, the current order and its next payment come from
 * the store, and a choice passes through three steps: the sheet closes, the menu's route is left,
 * and then runOption acts on the choice.
 */
import { useEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';

import { amplitudeClient } from '#/core/analytics/facade';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { leaveRoute } from '#/core/navigation/leaveRoute';
import type { LMBottomSheetHandle } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { listCards } from '#/features/paying/cards/actions';
import { hidePaymentRescheduletooltip } from '../../actions';
import {
  getCurrentOrder,
  getNextPayment,
  getOrderOptionsList,
  type Menu,
  type OrderOption,
} from './getOrderOptionsList';
import { runOption } from './runOption';

export type MenuProps = Pick<ScreenProps, 'navigation'>;

export const useOrderMenu = (menu: Menu, navigation: MenuProps['navigation']) => {
  const dispatch = useAppDispatch();
  // Compared element by element, so a new list with the same options causes no re-render.
  const options = useAppSelector(state => getOrderOptionsList(state, menu), shallowEqual);
  const order = useAppSelector(getCurrentOrder);
  const nextPayment = useAppSelector(getNextPayment);
  const sheet = useRef<LMBottomSheetHandle>(null);
  const hasChosen = useRef(false);

  useEffect(() => {
    dispatch(hidePaymentRescheduletooltip());
    amplitudeClient.logEvent('Order - Options - V2');
  }, [dispatch]);

  const choose = (option: OrderOption) => {
    // A ref changes at once, so a second tap during the closing is dropped without waiting for a
    // render. It is never reset: one mounted menu takes one choice.
    if (hasChosen.current) return;
    hasChosen.current = true;
    if (option === 'changeMethod') dispatch(listCards());
    sheet.current?.closeBottomSheetAndDo(() => {
      // A link may have opened another screen while the sheet slid away.
      const isOnShow = navigation.isFocused();
      // Focus has to be read before this call, since leaving the route would change the answer.
      leaveRoute(navigation);
      if (isOnShow) runOption(option, { order, nextPayment, dispatch });
    }, false);
  };
  return { sheet, options, choose };
};
