/*
 * Turns the route's params into a store and a visit, and hands them to the screen. One leave
 * function serves both the arrow and the hardware back button. The page also goes back by itself
 * when its single-use store isn't available.
 */
import { useState } from 'react';

import { useBackButton } from '#/core/navigation/useBackButton';
import { useWhileFocused } from '#/core/navigation/useWhileFocused';
import { useGoBack } from '#/core/sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { isSingleUseCardAvailable } from '#/features/shopping/singleUseCard/isSingleUseCardAvailable';
import { clearStorefrontResults } from '../actions';
import { StorefrontsScreen } from './StorefrontsScreen';
import { type StorefrontParams, useVisit } from './useVisit';

export const StorefrontsComponent = (params: StorefrontParams) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { storeId, store, visit } = useVisit(params);
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = () => {
    dispatch(clearStorefrontResults());
    // From here on the component renders nothing, so the screen doesn't run against the cleared
    // results while the navigation is under way.
    setIsLeaving(true);
    goBack();
  };
  useBackButton(leave);

  const isSwitchedOff = useAppSelector(
    state => store?.isSingleUseCardStore && !isSingleUseCardAvailable(state, store.id),
  );
  // The store may become known only after the page has focus, so the result is also the key: the
  // check runs again when it changes.
  useWhileFocused(() => {
    if (isSwitchedOff) goBack();
  }, isSwitchedOff);

  // A link to another storefront only changes the params: the key starts that one at its top.
  return isLeaving ? null : (
    <StorefrontsScreen key={storeId} storeId={storeId} store={store} visit={visit} onBack={leave} />
  );
};
