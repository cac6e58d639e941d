import { use } from 'react';

type SheetPackage = typeof import('./sheetPackage');

const RETRY_PAUSE = 2000;

let loading: Promise<SheetPackage> | undefined;

const load = () => {
  loading ??= import('./sheetPackage').catch(async (error: unknown) => {
    // A sheet that waits is drawn anew at the failure, and asks again.
    await new Promise(resolve => setTimeout(resolve, RETRY_PAUSE));
    loading = undefined;
    throw error;
  });
  return loading;
};

/** Waits for the package the first time. The sheets hold the `LMSuspense` for it. */
export const useSheetPackage = () => use(load());
