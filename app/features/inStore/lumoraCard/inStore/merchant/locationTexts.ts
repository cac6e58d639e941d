import { t } from '#/core/i18n/I18n';
import { getPartOfFullAddress } from '#/features/account/address/addressText';
import type { LocationRecord } from '#/features/inStore/locations/types';

export const shortAddressOf = ({ fullAddress }: LocationRecord) =>
  fullAddress && getPartOfFullAddress(fullAddress, 4);

export const distanceAwayOf = ({ distanceToUser }: LocationRecord) =>
  distanceToUser ? `${distanceToUser} ${t('POS.card.inStore.merchant.away')}` : undefined;
