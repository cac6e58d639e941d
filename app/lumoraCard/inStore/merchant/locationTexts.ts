/*
 * Makes the short texts that describe a store's location.
 */
import { getPartOfFullAddress } from '../../../address/addressText';
import { t } from '../../../i18n/I18n';
import type { LocationRecord } from '../../../locations/types';

export const shortAddressOf = ({ fullAddress }: LocationRecord) =>
  fullAddress && getPartOfFullAddress(fullAddress, 4);

/**
 * Without a distance it gives undefined, so the word for "away" never stands alone.
 */
export const distanceAwayOf = ({ distanceToUser }: LocationRecord) =>
  distanceToUser ? `${distanceToUser} ${t('POS.card.inStore.merchant.away')}` : undefined;
