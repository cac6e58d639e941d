import { NavigationService } from '#/core/navigation/NavigationService';
import type { PostCheckoutPurchase } from './types';

type Purchase = Omit<PostCheckoutPurchase, 'context'> &
  Partial<Pick<PostCheckoutPurchase, 'context'>>;

/** The sheet hands the consumer's details to the offer service: callers check the consent to personal ads first. */
export const handlePostCheckoutAds = ({ context = 'within browser', ...purchase }: Purchase) =>
  NavigationService.navigate('postCheckoutAdsBottomSheet', { ...purchase, context });
