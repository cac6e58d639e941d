import type { ReactNode } from 'react';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import type { TextValues } from '#/core/i18n/I18n';
import type { MoneyToShow } from '#/core/i18n/money';
import { BasketUpdateIcon } from '#/core/icons/BasketUpdateIcon';
import { CardIcon } from '#/core/icons/CardIcon';
import { ClockIcon } from '#/core/icons/ClockIcon';
import { DollarCircleIcon } from '#/core/icons/DollarCircleIcon';
import { MapMarkerIconFulfilled } from '#/core/icons/MapMarkerIconFulfilled';
import { TagFilledIcon } from '#/core/icons/TagFilledIcon';
import { formatReward } from './formatReward';
import { regionalText } from './regionalText';
import type { CashbackOffer } from './types';

interface Condition {
  key: string;
  icon: ReactNode;
  /** None where the condition isn't set, or not told in this country. */
  label?: string;
}

const text = (id: string, values?: TextValues) =>
  regionalText(`cashback.offerDetail.${id}`, values);

const amountLabel = (id: string, money?: MoneyToShow | null) =>
  money && Number(money.amount) ? text(id, { amount: formatReward(money) }) : undefined;

const expiryLabel = (date?: string | null) => {
  const days = date ? dateFormatter.getDaysRemaining(date) : null;
  if (days === null || days < 0) return undefined;
  return days ? text('expiryInDays', { days }) : text('expiryToday');
};

const inStoreLabel = (country: string, { channels, redeemableOnce, visitType }: CashbackOffer) => {
  if (!channels?.includes('IN-STORE')) return undefined;
  const place = text('inStoreOnly');
  if (country === 'US') return `${place} ${text(redeemableOnce ? 'singleUse' : 'unlimitedUse')}`;
  return visitType === 'SINGLE' ? `${place} ${text('singleUse')}` : place;
};

const visitsLabel = ({ visitType, minimumVisits }: CashbackOffer) => {
  if (visitType === 'MULTI') return text('multiVisit', { minimumVisits });
  return visitType === 'CUMULATIVE' ? text('cumulativeVisit') : undefined;
};

/** What the consumer has to know before they buy, in the country's own words. */
export const getOfferConditions = (offer: CashbackOffer, country: string): Condition[] => {
  const isAU = country === 'AU';
  return [
    {
      key: 'place',
      icon: <MapMarkerIconFulfilled />,
      label: isAU || country === 'US' ? inStoreLabel(country, offer) : undefined,
    },
    { key: 'visits', icon: <BasketUpdateIcon />, label: isAU ? visitsLabel(offer) : undefined },
    {
      key: 'minimumSpend',
      icon: <CardIcon />,
      label: isAU ? amountLabel('minimumSpend', offer.minimumSpend) : undefined,
    },
    {
      key: 'maximumReward',
      icon: <DollarCircleIcon />,
      label: amountLabel('maximumReward', offer.maximumReward),
    },
    {
      key: 'maximumSpend',
      icon: <TagFilledIcon />,
      label: amountLabel('maximumSpend', offer.maximumSpend),
    },
    { key: 'expiry', icon: <ClockIcon />, label: expiryLabel(offer.expiryDate) },
  ];
};
