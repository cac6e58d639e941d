import { setLocale } from '#/core/i18n/locale';
import { setCurrentLocale } from '#/core/requests/context';
import { getOfferConditions } from './getOfferConditions';
import type { CashbackOffer } from './types';

const HOUR = 3_600_000;

const money = (amount: string, currency: string) => ({ amount, currency });
const expiringIn = (hours: number) => ({
  expiryDate: new Date(Date.now() + hours * HOUR).toISOString(),
});

const inStore = { channels: ['IN-STORE'] };

test.each<[string, Partial<CashbackOffer>, string[]]>([
  ['US', { ...inStore, redeemableOnce: true }, ['In-store offer (single use only)']],
  ['US', { ...inStore, visitType: 'SINGLE' }, ['In-store offer (unlimited use)']],
  ['AU', { ...inStore, visitType: 'SINGLE' }, ['In-store offer only (single use only)']],
  [
    'AU',
    {
      ...inStore,
      visitType: 'MULTI',
      minimumVisits: 3,
      minimumSpend: money('20.00', 'AUD'),
      maximumReward: money('7.50', 'AUD'),
      maximumSpend: money('0.00', 'AUD'),
    },
    [
      'In-store offer only',
      'Earn reward up to 3 times',
      'Spend $20 or more',
      'Earn up to $7.50 back',
    ],
  ],
  [
    'AU',
    { visitType: 'CUMULATIVE', minimumSpend: money('', 'AUD'), maximumReward: null },
    ['Earn over one or more transactions'],
  ],
  [
    'CA',
    { ...inStore, visitType: 'MULTI', maximumSpend: money('250.00', 'CAD') },
    ['Spend $250 or less'],
  ],
  ['US', expiringIn(20), ['Offer expires today']],
  ['US', expiringIn(49), ['Offer expires in 2 days']],
  ['US', expiringIn(-30), []],
  ['US', { expiryDate: 'soon' }, []],
])('%s: %j', async (country, offer, labels) => {
  await setLocale(`en-${country}`);
  setCurrentLocale(`en-${country}`);
  const shown = getOfferConditions(offer as CashbackOffer, country).flatMap(
    ({ label }) => label ?? [],
  );
  expect(shown).toEqual(labels);
});
