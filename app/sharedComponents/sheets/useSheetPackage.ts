import { use } from 'react';

type SheetPackage = typeof import('./sheetPackage');

let loading: Promise<SheetPackage> | undefined;

const load = () => {
  loading ??= import('./sheetPackage').catch((error: unknown) => {
    // The next sheet tries again.
    loading = undefined;
    throw error;
  });
  return loading;
};

/** Waits for the package the first time. The sheets hold the `LMSuspense` for it. */
export const useSheetPackage = () => use(load());
