import { useCallback } from 'react';
import { shallowEqual } from 'react-redux';

import { settings } from '#/core/config/settings';
import type { MoneyText } from '#/core/i18n/money';
import { useAppSelector } from '#/core/state/hooks';
import type { RootState } from '#/core/state/types';
import {
  getCountryCode,
  getEmail,
  getMobileNumber,
  getNames,
  getProfile,
} from '#/features/account/consumer/selectors';
import { buildCartItemsForApi } from './formFill/ghostCardFillrUtils';
import type { ScrapedCart, ScrapedDetail } from './formFill/types';
import type { GhostCardMerchant } from './merchant';
import { getRedirectUrls } from './redirectUrls';
import { useGetCurrency } from './useGetCurrency';

const getConsumer = (state: RootState) => ({
  ...getNames(state),
  phoneNumber: getMobileNumber(state) ?? '',
  email: getEmail(state) ?? '',
});

const getBilling = (state: RootState) => {
  const { givenNames, surname, phoneNumber } = getConsumer(state);
  const address = getProfile(state)?.address;
  return {
    name: `${givenNames} ${surname}`,
    phoneNumber,
    line1: address?.line1 ?? '',
    area1: address?.suburb ?? '',
    region: address?.state ?? '',
    postcode: address?.postcode ?? '',
    countryCode: address?.countryCode ?? getCountryCode(state),
  };
};

/** Makes the body of the create and analyze calls. */
export const useGenerateRequestBody = ({ shopDirectoryMerchantId }: GhostCardMerchant) => {
  const consumer = useAppSelector(getConsumer, shallowEqual);
  const billing = useAppSelector(getBilling, shallowEqual);
  const currency = useGetCurrency()();
  return useCallback(
    (cart: ScrapedCart | null | undefined, amount: MoneyText, scrapedDetail: ScrapedDetail) => ({
      shopDirectoryMerchantId,
      shopDirectoryId: settings.ghostCardShopDirectoryId,
      scrapedDetail,
      amount,
      consumer,
      billing,
      items: buildCartItemsForApi(cart, currency),
      merchant: getRedirectUrls(),
    }),
    [shopDirectoryMerchantId, consumer, billing, currency],
  );
};

export type SingleUseCardRequestBody = ReturnType<ReturnType<typeof useGenerateRequestBody>>;
