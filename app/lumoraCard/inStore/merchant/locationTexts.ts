import { t } from '../../../i18n/I18n';
import type { LocationRecord } from '../../../locations/types';

const ADDRESS_PARTS = 4;

export const shortAddressOf = ({ fullAddress }: LocationRecord) =>
  fullAddress?.split(',').slice(0, ADDRESS_PARTS).join(',');

export const distanceAwayOf = ({ distanceToUser }: LocationRecord) =>
  distanceToUser ? `${distanceToUser} ${t('POS.card.inStore.merchant.away')}` : undefined;
