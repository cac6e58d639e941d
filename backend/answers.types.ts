/** Holds what the builders of answers give against what the app declares. Nothing here runs. */
import type { ConsumerRecord, PromoWalletCoupon } from '#/features/account/consumer/types';
import type { LocationResource } from '#/features/inStore/locations/answers';
import type { ApprovedOrder, PreApprovalRecord } from '#/features/inStore/preApprovals/types';
import type { BankAccountRecord } from '#/features/paying/bankAccounts/types';
import type { CardRecord } from '#/features/paying/cards/types';
import type { GroupPointChallenge, LoyaltyTier } from '#/features/rewards/loyalty/types';
import type { PromoEventResource } from '#/features/rewards/promoEvents/types';
import type { OfferResource } from '#/features/shopping/offers/types';
import type { CollectionItem, ProductItem } from '#/features/shopping/products/types';
import type { StoreResource } from '#/features/shopping/stores/answers';
import type {
  CategoryResource,
  StoreCategoryResource,
} from '#/features/shopping/stores/categories/answers';
import type { consumerRecord } from './families/account/consumers';
import type { preApprovalRecord } from './families/inStore/preApprovals';
import type { bankAccountRecord } from './families/paying/bankAccounts';
import type { challengeRecord } from './families/rewards/groupChallenges';
import type { eventResource } from './families/rewards/promoEvents';
import type { couponRecord } from './families/rewards/promotions';
import type { offerResource } from './families/shopping/directoryOffers';
import type { tiersFor } from './loyalty/tierBenefits';
import type { approvedOrder } from './records/approvedOrder';
import type { categoryResource, joinResource, navigationResource } from './records/categories';
import type { collectionResource } from './records/collections';
import type { locationResource, productResource, storeResource } from './records/directory';
import type { newCard } from './state/paying/wallet';

/**
 * The check lies in the constraint, not in the result, which is just Builder again: an entry
 * compiles only if the builder's return type is assignable to Declared. A field that is missing or
 * has the wrong type therefore stops the type check. The never[] parameters let a builder take
 * whatever arguments it likes, since never is assignable to each of them. Extra fields in an
 * answer pass, as assignability does not forbid them.
 */
type Gives<Declared, Builder extends (...args: never[]) => Declared> = Builder;

/**
 * Each entry pairs a type that the app declares with a function that builds it, and a new builder
 * is compared only once it is listed here. ConsumerRecord is compared without countryCode and
 * profile. CategoryResource stands twice because two builders must both fit it. The imports are
 * type-only, so naming the builders through typeof loads none of their modules.
 */
export type Answers = [
  Gives<Omit<ConsumerRecord, 'countryCode' | 'profile'>, typeof consumerRecord>,
  Gives<CardRecord, typeof newCard>,
  Gives<BankAccountRecord, typeof bankAccountRecord>,
  Gives<PreApprovalRecord, typeof preApprovalRecord>,
  Gives<ApprovedOrder, typeof approvedOrder>,
  Gives<StoreResource, typeof storeResource>,
  Gives<LocationResource, typeof locationResource>,
  Gives<OfferResource, typeof offerResource>,
  Gives<ProductItem, typeof productResource>,
  Gives<CollectionItem, typeof collectionResource>,
  Gives<CategoryResource, typeof categoryResource>,
  Gives<CategoryResource, typeof navigationResource>,
  Gives<StoreCategoryResource, typeof joinResource>,
  Gives<PromoEventResource, typeof eventResource>,
  Gives<PromoWalletCoupon, typeof couponRecord>,
  Gives<LoyaltyTier[], typeof tiersFor>,
  Gives<GroupPointChallenge, typeof challengeRecord>,
];
