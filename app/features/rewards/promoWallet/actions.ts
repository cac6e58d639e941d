import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type { AddPromoContext } from './types';

export const ADD_PROMO_CODE = 'ADD_PROMO_CODE';
export const ADD_PROMO_CODE_SUCCESS = 'ADD_PROMO_CODE_SUCCESS';
export const ADD_PROMO_CODE_FAIL = 'ADD_PROMO_CODE_FAIL';
export const CLEAR_PROMO_VERIFY_ACTION = 'CLEAR_PROMO_VERIFY_ACTION';

interface FromContext {
  context: AddPromoContext;
}

declare module '#/core/state/actions' {
  interface ActionFields {
    [ADD_PROMO_CODE]: FromContext & { promoCode: string };
    [ADD_PROMO_CODE_SUCCESS]: Success & FromContext;
    [ADD_PROMO_CODE_FAIL]: Failure & FromContext;
    [CLEAR_PROMO_VERIFY_ACTION]: NoFields;
  }
}

export const addPromoCode = (promoCode: string, context: AddPromoContext) =>
  action(ADD_PROMO_CODE, { promoCode, context });

export const clearPromoVerify = () => action(CLEAR_PROMO_VERIFY_ACTION);
