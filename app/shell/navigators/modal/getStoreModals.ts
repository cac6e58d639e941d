import { lazyScreen } from '#/core/navigation/lazyScreen';

/** The screen of "shopModalStack", in the shop tab and over the tabs. */
export const getStoreModals = lazyScreen(() =>
  import('./StoreModalStackWithErrorBoundary').then(file => file.StoreModalStackWithErrorBoundary),
);
