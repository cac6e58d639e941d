import { useEffect, useState } from 'react';

import { watchCollection } from '#/platform/services/documentStore';
import type { StoredDocument } from '#/platform/services/documentStore.types';

interface Snapshot {
  docs: StoredDocument[];
  loading: boolean;
  error?: Error;
}

export const useCollection = (name: string) => {
  const [snapshot, setSnapshot] = useState<Snapshot>({ docs: [], loading: true });
  useEffect(
    () =>
      watchCollection(
        name,
        docs => setSnapshot({ docs, loading: false }),
        error => setSnapshot({ docs: [], loading: false, error }),
      ),
    [name],
  );
  return snapshot;
};
