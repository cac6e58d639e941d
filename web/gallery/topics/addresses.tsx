import { useState } from 'react';

import { AddressSearchNew } from '#/features/account/address/search/AddressSearchNew';
import { Show } from '../Show';

const PLACES = [
  '18 Maple Street, Brooklyn, NY, USA',
  '18 Maplewood Avenue, Chicago, IL, USA',
  '18 Main Street, Portland, OR, USA',
].map(description => ({ id: description, description, types: [] }));

export const Topic = () => {
  const [text, setText] = useState('');
  const [picked, setPicked] = useState<string>();
  return (
    <Show name="Address search, second design: type 18 Ma">
      <AddressSearchNew
        searchResults={PLACES.filter(({ description }) => text && description.includes(text))}
        selectedAddress={picked ? { line1: picked } : null}
        addressSearch={setText}
        addressLookup={setPicked}
        clearSelectedAddress={() => setPicked(undefined)}
      />
    </Show>
  );
};
