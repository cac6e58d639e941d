import { useState } from 'react';

import { useActOnce } from '#/core/sharedComponents/buttons/useActOnce';

/** For the last press on a sheet: however it ends, the sheet closes, so it stays busy. */
export const useOnlyOnce = <Args extends unknown[]>(act: (...args: Args) => void) => {
  const [hasBegun, setHasBegun] = useState(false);
  return useActOnce((...args: Args) => {
    setHasBegun(true);
    act(...args);
  }, hasBegun);
};
