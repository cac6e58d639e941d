import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { onHardwareBack } from '../../../platform/backHandler';
import { isSingleUseCardAvailable } from '../../links/availability';
import { useGoBack } from '../../sharedComponents/containers/useGoBack';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { clearStorefrontResults } from '../actions';
import { useOnFocus } from '../useOnFocus';
import { StorefrontsScreen } from './StorefrontsScreen';
import { type StorefrontParams, useVisit } from './useVisit';

export const StorefrontsComponent = (params: StorefrontParams) => {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const isFocused = useIsFocused();
  const { storeId, store, visit } = useVisit(params);
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = () => {
    dispatch(clearStorefrontResults());
    setIsLeaving(true);
    goBack();
  };
  // The screen stays mounted under other screens and tabs, whose back button it must leave alone.
  const handleBack = useEffectEvent(leave);
  useEffect(() => {
    if (!isFocused) return undefined;
    return onHardwareBack(() => {
      handleBack();
      return true;
    });
  }, [isFocused]);

  const isSwitchedOff = useAppSelector(
    state => store?.isSingleUseCardStore && !isSingleUseCardAvailable(state, store.id),
  );
  useOnFocus(isSwitchedOff, goBack);

  // A link to another storefront only changes the params: the key starts that one at its top.
  return isLeaving ? null : (
    <StorefrontsScreen key={storeId} storeId={storeId} store={store} visit={visit} onBack={leave} />
  );
};
