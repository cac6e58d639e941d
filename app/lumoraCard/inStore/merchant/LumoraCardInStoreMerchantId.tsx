/*
 * Fetches a store by its id and then draws the same page that a ready record gets. Until the store
 * is there it shows a spinner, and on failure a retry.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { storeDirectoryClient } from '../../../requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '../../../requests/kestro/useKestro';
import { LMActivityIndicator } from '../../../sharedComponents/buttons/LMActivityIndicator';
import { LMLoadFailure } from '../../../sharedComponents/containers/LMLoadFailure';
import { shapeStoreResponse } from '../../../stores/shapeStore';
import { s } from '../../../styles/tachyons';
import { LumoraCardInStoreMerchantPassObject } from './LumoraCardInStoreMerchantPassObject';

interface Props {
  storeId: string;
  collectionKey?: string;
}

export const LumoraCardInStoreMerchantId = ({ storeId, collectionKey }: Props) => {
  const { data, error, mutate } = useKestro(storeDirectoryClient.getStore, [], { storeId });
  // Stays undefined while there is no answer. The memo keeps the shaped store the same object
  // until data changes, so the page below isn't given a new one on each render.
  const store = useMemo(() => data && shapeStoreResponse(data.data.data), [data]);

  // Tested before the store: if both are set, the failure is shown.
  if (error) return <LMLoadFailure onRetry={() => void mutate()} />;
  if (store)
    return <LumoraCardInStoreMerchantPassObject collectionKey={collectionKey} store={store} />;
  return (
    <View style={[s.flx_i, s.aic, s.jcc]}>
      <LMActivityIndicator />
    </View>
  );
};
