import { t } from '#/core/i18n/I18n';
import type { PurchaseAgreementRecord } from './types';

export const title = (agreement?: Pick<PurchaseAgreementRecord, 'id'> | null) =>
  agreement ? `${t('orders.orderNumberPrefix.online').toUpperCase()} # ${agreement.id}` : '';
