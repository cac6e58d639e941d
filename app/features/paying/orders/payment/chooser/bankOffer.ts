import { t } from '#/core/i18n/I18n';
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

export const showLocalisationsByRouteName = (routeName: ChooserRoute) =>
  routeName === 'orderPaymentMain'
    ? {
        confirm: t('payments.container.submitPayment'),
        addCard: t('payments.container.submitPayment'),
      }
    : {
        confirm: t('payments.container.confirm'),
        addCard: t('payments.container.addPaymentMethod'),
      };
