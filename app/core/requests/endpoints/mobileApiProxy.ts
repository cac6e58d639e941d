import { INBOX_PAGE_SIZE } from '#/core/constants/limits';
import { type CountryCode, LUMORA_REGIONS } from '#/core/constants/regions';
import type {
  InboxPreferenceAnswer,
  PersonalizedAdsAnswer,
} from '#/features/account/consumer/types';
import type { InboxPage, UnreadCountAnswer } from '#/features/account/inbox/types';
import type { ProjectsAnswer, StatusAnswer } from '#/features/rewards/carbonOffset/types';
import type { SweepstakesAnswer } from '#/features/rewards/loyalty/sweepstakes/types';
import type {
  EnrollmentAnswer,
  GPCOptInAnswer,
  GPCSharedInviteAnswer,
  GPCTeamAnswer,
  GroupPointChallenge,
  LoyaltyOffersAnswer,
  LoyaltyStatusAnswer,
  NPUFAnswer,
  SixtyDayQuestAnswer,
} from '#/features/rewards/loyalty/types';
import type {
  CancellationAnswer,
  CheckoutUrlAnswer,
  InvoicesAnswer,
  MembershipApplicantDetails,
  MembershipIdentityDetails,
  MembershipStatusResponse,
  PageAnswer,
  StatusChangeAnswer,
} from '#/features/rewards/membership/types';
import type { ReferralCodeAnswer } from '#/features/rewards/referral/types';
import type { RelevancyScoreAnswer } from '#/features/shopping/ads/types';
import type { FavoriteAnswer, ProductFavoriteAnswer } from '#/features/shopping/favorites/types';
import type { RecommendedStoresAnswer } from '#/features/shopping/search/types';
import type { ProductSetAnswer } from '#/features/shopping/storefronts/types';
import { getCountryCode, getCurrentLocale } from '../context';
import { generateLMHeaders } from '../headers';
import { path } from '../urlParts';
import { del, get, holding, post, proxy, put } from './call';
import type { BuildCall, Id } from './call';

/** A member whose service wants the device's description in one header too. */
const proxyWithMetadata = <Args extends unknown[], Answer>(buildCall: BuildCall<Args, Answer>) =>
  proxy((...args: Args) => {
    const call = buildCall(...args);
    const metadata = { 'Mobile-Metadata': JSON.stringify(generateLMHeaders()) };
    return { ...call, headers: { ...metadata, ...call.headers } };
  });

/** Favourites of every region live in one: (country code, access token)(own arguments). */
const favourites =
  <Args extends unknown[], Answer>(buildCall: BuildCall<Args, Answer>) =>
  (countryCode: CountryCode, accessToken?: string | null) =>
    proxy(buildCall)(countryCode, accessToken, LUMORA_REGIONS.NORTH_AMERICA);

export const mobileApiProxyEndpoints = {
  // Inbox
  doFetchConsumerInboxUnreadCountRequest: proxy(() =>
    get<UnreadCountAnswer>('v1/inbox/messages/unreadCount'),
  ),
  doFetchConsumerInboxRequest: proxy((offset: number) =>
    get<InboxPage>(
      `v1/inbox/messages?${offset === 0 ? '' : `offset=${offset}&`}limit=${INBOX_PAGE_SIZE}` +
        `&locale=${getCurrentLocale()}&country=${getCountryCode()}`,
    ),
  ),
  doReadConsumerInboxRequest: proxy(() => put('v1/inbox/messages/readAll')),
  doDeleteConsumerInboxRequest: proxy((ids: readonly Id[]) => del('v1/inbox/messages', { ids })),
  doFetchConsumerInboxToggleRequest: proxy(() => get<InboxPreferenceAnswer>('v1/inbox/preference')),
  doUpdateConsumerInboxRequest: proxy((optIn: boolean) => put('v1/inbox/preference', { optIn })),

  // Personalised ads and recommendations
  doFetchConsumerPersonalizedAdsRequest: proxy(() =>
    get<PersonalizedAdsAnswer>('ads/v1/consumers/subscriptions'),
  ),
  doUpdateConsumerPersonalizedAdsRequest: proxy((personalizedAds: string) =>
    post('ads/v1/consumers/subscriptions', { personalizedAds }),
  ),
  doAdsRelevancyScoreRequest: proxy(() =>
    get<RelevancyScoreAnswer>('ads/v1/consumers/relevancyscore'),
  ),
  doFetchPersonalizedProductSetsById: proxy((storeId: Id) =>
    get<ProductSetAnswer>(
      path`recommendation/v1/consumers/recommended_products_by_store?storeId=${storeId}`,
      holding('data'),
    ),
  ),
  doRecommendedStoresIdsRequest: proxy((correlationId?: string) =>
    get<RecommendedStoresAnswer>('recommendation/v1/consumers/recommended_stores_within_category', {
      headers: { 'Http-Correlation-ID': correlationId },
    }),
  ),

  // Loyalty
  doLoyaltyStatusRequest: proxyWithMetadata(() =>
    get<LoyaltyStatusAnswer>('loyalty/v2/loyalty-status-v2'),
  ),
  doChangeEnrollmentRequest: proxyWithMetadata((isEnrolled: boolean) =>
    put<EnrollmentAnswer>('loyalty/v2/change-enrollment', { isEnrolled }),
  ),
  doGetLoyaltyOffersRequest: proxyWithMetadata(() => get<LoyaltyOffersAnswer>('loyalty/v2/offers')),
  doActivateLoyaltyOffersRequest: proxyWithMetadata((offerIds: readonly Id[]) =>
    post<LoyaltyOffersAnswer>('loyalty/v2/offers/activate?limit=15', { offerIds }),
  ),
  doGetNPUFEnrollmentRequest: proxyWithMetadata(() =>
    get<NPUFAnswer>('loyalty/v2/npuf-enrollment-status'),
  ),
  doPutNPUFEnrollmentRequest: proxyWithMetadata((enrollNPUF: boolean) =>
    put<NPUFAnswer>('loyalty/v2/change-npuf-enrollment', { enrollNPUF }),
  ),
  doGetSweepstakesIdStatusRequest: proxyWithMetadata((sweepstakesId: Id) =>
    get<SweepstakesAnswer>(path`loyalty/v2/sweepstakes/status/${sweepstakesId}`),
  ),
  doSweepstakesOptInRequest: proxyWithMetadata((sweepstakesId: Id) =>
    post<SweepstakesAnswer>('loyalty/v2/sweepstakes/opt-in', { sweepstakesId }),
  ),
  doFetchSixtyDayQuestInfo: proxyWithMetadata(() =>
    get<SixtyDayQuestAnswer>('loyalty/v2/quest/config'),
  ),
  doGetLoyaltyGPCRequest: proxyWithMetadata(() => get<GroupPointChallenge[]>('loyalty/v2/gpc')),
  doLoyaltyGPCOptInRequest: proxyWithMetadata(
    (
      groupPointChallengeUuid: string,
      consumerUuid: string,
      name: string,
      groupPointChallengeTeamUuid?: string | null,
    ) =>
      post<GPCOptInAnswer>(
        'loyalty/v2/gpc/opt-in',
        {
          groupPointChallengeUuid,
          name,
          ...(groupPointChallengeTeamUuid ? { groupPointChallengeTeamUuid } : {}),
        },
        { headers: { 'consumer-UUID': consumerUuid } },
      ),
  ),
  doGetLoyaltyGPCTeamRequest: proxyWithMetadata((challengeUuid: string, teamUuid: string) =>
    get<GPCTeamAnswer>(path`loyalty/v2/gpc/${challengeUuid}/team/${teamUuid}`),
  ),
  doLoyaltyGPCSharedInviteRequest: proxyWithMetadata(
    (groupPointChallengeUuid: string, consumerUuid: string) => ({
      ...put<GPCSharedInviteAnswer>('loyalty/v2/gpc/add-share-invite-from-user', {
        groupPointChallengeUuid,
      }),
      headers: { 'consumer-UUID': consumerUuid },
    }),
  ),

  // Carbon offset
  doFetchCarbonOffsetPatchProjects: proxyWithMetadata(() =>
    get<ProjectsAnswer>('loyalty/carbon-offset/projects'),
  ),
  doFetchCarbonOffsetStatus: proxyWithMetadata(() =>
    get<StatusAnswer>('loyalty/carbon-offset/status'),
  ),
  doSendCarbonOffsetPatchOrder: proxyWithMetadata(() => post('loyalty/carbon-offset/patch-orders')),

  // Referral and promo codes
  doReferralCodeRequest: proxy(() => get<ReferralCodeAnswer>('v2/promo/referral/code')),
  doAddPromoCodeRequest: proxy((referralCode: string) =>
    post('v2/promo/referral/code', { referralCode }),
  ),

  // Favourites
  doFetchFavoritesRequest: favourites(() =>
    get<{ data: FavoriteAnswer[] }>(path`favorite/v1/favorite?locale=${getCurrentLocale()}`),
  ),
  doAddFavoriteRequest: favourites(
    ({ type, ...attributes }: { type: string; [attribute: string]: unknown }) =>
      post<{ data: ProductFavoriteAnswer }>('favorite/v1/favorite', {
        type,
        locale: getCurrentLocale(),
        attributes,
      }),
  ),
  doRemoveFavoriteRequest: favourites(({ type, entity }: { type: string; entity: { id: Id } }) =>
    del('favorite/v1/favorite', {
      type,
      locale: getCurrentLocale(),
      attributes: { id: entity.id },
    }),
  ),

  // Membership
  doGetMembershipWaitlistStatus: proxy(() =>
    get<{ inWaitlist: boolean }>('membership/v1/membership-waitlist-status'),
  ),
  doGetMembershipStatus: proxy(() =>
    get<MembershipStatusResponse>('membership/v1/membership-status'),
  ),
  doPostMembershipStatus: proxy((original_transaction_id: string) =>
    post<StatusChangeAnswer>('membership/v1/membership-status', { original_transaction_id }),
  ),
  doByPassCancelMembership: proxy(() => del<StatusChangeAnswer>('membership/v1/membership-status')),
  doCancelMembership: proxy(() => post<CancellationAnswer>('membership/v1/subscription/cancel')),
  doResumeMembership: proxy(() => post<StatusChangeAnswer>('membership/v1/subscription/resume')),
  doRefundMembership: proxy(() => post('membership/v1/subscription/refund')),
  doConfirmMembership: proxy(() => post<StatusChangeAnswer>('membership/v1/confirm-membership')),
  doGetMembershipBillingCheckoutUrl: proxy(() =>
    get<CheckoutUrlAnswer>('membership/v1/billing-checkout-url'),
  ),
  doGetMembershipBillingStatus: proxy((referenceId: Id) =>
    get<StatusChangeAnswer>(path`membership/v1/billing-status?referenceId=${referenceId}`),
  ),
  doNotifyMembershipSignupBillingTimeout: proxy(() =>
    post<StatusChangeAnswer>('membership/v1/membership-signup-billing-timeout'),
  ),
  doCreateMembershipIDVRequest: proxy((identity: MembershipIdentityDetails) =>
    post<{ verified?: boolean }>('membership/v1/identity_verification/verify', identity),
  ),
  doCreateMembershipCreditCheckRequest: proxy((identity: MembershipApplicantDetails) =>
    post<StatusChangeAnswer>('membership/v1/credit_check/verify', identity),
  ),
  doGetMembershipInvoices: proxy(() => get<InvoicesAnswer>('membership/v1/subscription/invoices')),
  doGetSubscriptionChangePaymentUrl: proxy(() =>
    get<PageAnswer>('membership/v1/subscription/change_payment_url'),
  ),
  doGetPayInvoiceUrl: proxy(() => get<PageAnswer>('membership/v1/subscription/pay_invoice_url')),
};
