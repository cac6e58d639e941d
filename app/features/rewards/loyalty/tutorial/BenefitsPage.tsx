import { t } from '#/core/i18n/I18n';
import { useAppSelector } from '#/core/state/hooks';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { LoyaltyBenefit } from '../hub/LoyaltyBenefit';
import type { LoyaltyTierBenefit } from '../types';

const POINTS_PER_OFFER: Partial<Record<string, number>> = { US: 50, GB: 250 };
const WITHOUT_NOTHING_UP_FRONT = ['GB', 'US'];

const toBenefit = (id: string, number?: number): LoyaltyTierBenefit => ({
  title: t(`loyaltyV2.hubTutorial.benefits.${id}.title`),
  icon: t(`loyaltyV2.hubTutorial.benefits.${id}.icon`),
  description: t(`loyaltyV2.hubTutorial.benefits.${id}.description`, { number }),
  benefitType: '',
  npufBenefit: false,
  contents: [],
  actionTitle: '',
  actionLink: '',
});

export const getBenefitsByCountry = (country = 'AU') => [
  ...(WITHOUT_NOTHING_UP_FRONT.includes(country) ? [] : [toBenefit('npuf')]),
  toBenefit('giftCards'),
  toBenefit('offers', POINTS_PER_OFFER[country] ?? 100),
  toBenefit('changePayment'),
];

/** What the tiers of the consumer's country bring. */
export const BenefitsPage = () =>
  getBenefitsByCountry(useAppSelector(getCountryCode)).map((benefit, index) => (
    <LoyaltyBenefit
      key={benefit.title}
      isEnrolled
      tutorialMode
      unlocked
      benefit={benefit}
      context="loyaltyScreen"
      currentTierId="0"
      position={index}
    />
  ));
