/*
 * Loads a store by its id, reshapes the response and hands it to the merchant page, with a spinner
 * while there is neither data nor an error.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import { storeDirectoryClient } from '#/core/requests/kestro/clients/storeDirectoryClient';
import { useKestro } from '#/core/requests/kestro/useKestro';
import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMLoadFailure } from '#/core/sharedComponents/containers/LMLoadFailure';
import { s } from '#/core/styles/tachyons';
import { shapeStoreResponse } from '#/features/shopping/stores/shapeStore';
import { LumoraCardInStoreMerchantPassObject } from './LumoraCardInStoreMerchantPassObject';

interface Props {
  storeId: string;
  collectionKey?: string;
}

export const LumoraCardInStoreMerchantId = ({ storeId, collectionKey }: Props) => {
  const { data, error, mutate } = useKestro(storeDirectoryClient.getStore, [], { storeId });
  // Memoised so that the page receives the same store object until new data arrives, rather than a
  // new one on each render.
  const store = useMemo(() => data && shapeStoreResponse(data.data.data), [data]);

  // The error is checked first, so a failed request shows the retry screen even when earlier data
  // is still there.
  if (error) return <LMLoadFailure onRetry={() => void mutate()} />;
  if (store)
    return <LumoraCardInStoreMerchantPassObject collectionKey={collectionKey} store={store} />;
  return (
    <View style={[s.flx_i, s.aic, s.jcc]}>
      <LMActivityIndicator />
    </View>
  );
};
