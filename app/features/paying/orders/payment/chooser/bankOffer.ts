import type { RootState } from '#/core/state/types';
import {
  getBankAccountPayNowEligibility,
  getBankAccountUpdatePaymentEligibility,
} from '#/features/paying/bankAccounts/selectors';
import type { ChooserRoute } from './types';

const BANK_ELIGIBILITY: Partial<Record<ChooserRoute, (state: RootState) => boolean | undefined>> = {
  orderChangePaymentMethod: getBankAccountUpdatePaymentEligibility,
  orderPaymentMain: getBankAccountPayNowEligibility,
};

export const takesBankAccounts = (routeName: ChooserRoute) => routeName in BANK_ELIGIBILITY;

export const getAchEligibilityBasedOnRoute = (state: RootState, routeName: ChooserRoute) =>
  BANK_ELIGIBILITY[routeName]?.(state) ?? false;
