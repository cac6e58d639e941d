import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getIsGuest } from '#/features/service/device/selectors';
import { useSearchPlace } from '#/features/shopping/search/useSearchPlace';
import { clearFilters, setSortOrder } from '#/features/shopping/stores/actions';
import { loadLumoraCardTab, shouldShowInStoreToolTip } from '../actions';
import { LumoraCardGuest } from '../components/LumoraCardGuest';
import { getIsLumoraCardTabLoaded } from '../selectors';
import { InStoreHome } from './InStoreHome';
import { useCashback } from './useCashback';

const CardTab = () => {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoaded = useAppSelector(getIsLumoraCardTabLoaded);
  const isWaitingForCashback = useCashback();
  useSearchPlace('in-store');

  useEffect(() => {
    if (isFocused && !isLoaded) dispatch(loadLumoraCardTab());
  }, [dispatch, isFocused, isLoaded]);

  useEffect(() => {
    dispatch(shouldShowInStoreToolTip());
  }, [dispatch]);

  useFocusEffect(
    useCallback(() => {
      dispatch(clearFilters());
      dispatch(setSortOrder('relevance'));
    }, [dispatch]),
  );

  if (!isLoaded || isWaitingForCashback) return <LMLoadingContainer isLoading style={s.bg_white} />;
  return <InStoreHome />;
};

/** Who has signed out but is remembered gets this far, and has no card to load. */
export const LumoraCardInStore = () =>
  useAppSelector(getIsGuest) ? <LumoraCardGuest /> : <CardTab />;
