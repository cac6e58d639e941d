import { action, type NoFields } from '../state/actions';

export const PRELOAD_CASHBACK = 'cashback/PRELOAD_CASHBACK';

declare module '../state/actions' {
  interface ActionFields {
    [PRELOAD_CASHBACK]: NoFields;
  }
}

export const preloadCashback = () => action(PRELOAD_CASHBACK);
