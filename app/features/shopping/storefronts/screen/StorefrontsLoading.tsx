import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { fetchStore } from '../actions';
import { getHasFetchedStore, getIsFetchingStore, getStorefrontsErrorMessage } from '../selectors';
import { getHeaderHeight } from './StorefrontHeaderBar';

interface Props {
  storeId: string;
  logErrorEvent: (message: string) => void;
}

/** Stands in the profile's place until the store is there. */
export const StorefrontsLoading = ({ storeId, logErrorEvent }: Props) => {
  const dispatch = useAppDispatch();
  const [askedId, setAskedId] = useState<string>();
  useEffect(() => {
    dispatch(fetchStore(storeId));
    // oxlint-disable-next-line react/set-state-in-effect -- until it has asked, the view is loading
    setAskedId(storeId);
  }, [dispatch, storeId]);
  const isLoading = useAppSelector(getIsFetchingStore) || askedId !== storeId;
  const hasFetchedStore = useAppSelector(getHasFetchedStore);

  const errorMessage = useAppSelector(getStorefrontsErrorMessage);
  const logError = useEffectEvent(logErrorEvent);
  useEffect(() => {
    if (errorMessage) logError(errorMessage);
  }, [errorMessage]);

  // The answer for another store has ended the fetch; this one's is still to come.
  if (!isLoading && hasFetchedStore) return null;
  return (
    <View style={[s.aic, s.ph4, s.pb4, { marginTop: getHeaderHeight() + 64 }]}>
      {isLoading ? (
        <LMActivityIndicator />
      ) : (
        <LMText I18nId="defaultError.defaultErrorMessage" accessibilityRole="alert" style={s.tc} />
      )}
    </View>
  );
};
