/*
 * Describes the requests about the consumer's account and sends them. Most members wrap a small
 * function in core: a first call takes the access token and region, a second the request's own
 * arguments. Values from the caller that become part of an address go through the path tag, which
 * escapes them. The steps of an e-mail or mobile change are the exception: their address is looked
 * up in a table and built for the region first, then passed to send. Deactivating, reactivating
 * and the eligibility check ask for the 'wholeAnswer' timeout.
 */
import type { Region } from '#/core/constants/regions';
import type { FlyerDetails } from '#/features/account/consumer/flyer/types';
import type {
  ConsumerProfileRecord,
  ConsumerRecord,
  ConsumerSession,
  ConsumerTag,
  ConsumerTagPayload,
  DeactivationEligibility,
  DeliveryAddress,
  SubscriptionsAnswer,
  VerificationWorkflow,
} from '#/features/account/consumer/types';
import type { AlignPayDayRecord, PayDay } from '#/features/paying/alignPayDay/types';
import { handleResponse } from '../httpFormat';
import { buildRindaleUrl } from '../servers';
import type { ShieldHeaders } from '../shieldHelper';
import { path } from '../urlParts';
import { core, del, get, getList, post, put, send } from './call';
import type { Id } from './call';

/**
 * Maps the name of a step to the two address segments around the workflow id. Partial makes a
 * look-up possibly undefined in the types, so the compiler insists on the check for unknown names.
 * A new step needs an entry here before it can be sent.
 */
const verificationStepPaths: Partial<Record<string, [change: string, step: string]>> = {
  'ChangeEmail-VerifySms': ['change-email', 'verify-sms'],
  'ChangeEmail-ResendSms': ['change-email', 'verify-sms-resend'],
  'ChangeEmail-SetNewEmail': ['change-email', 'new-email'],
  'ChangeEmail-VerifyNewEmail': ['change-email', 'verify-new-email'],
  'ChangeMobile-VerifyEmail': ['change-mobile', 'verify-email'],
  'ChangeMobile-ResendEmail': ['change-mobile', 'verify-email-resend'],
  'ChangeMobile-SetNewMobile': ['change-mobile', 'new-mobile'],
  'ChangeMobile-VerifyNewMobile': ['change-mobile', 'verify-new-mobile'],
};

/** Address of one step of an e-mail or mobile change. */
const getEndpointForVerificationStep = (step: string, workflowId: Id, region?: Region | null) => {
  const names = verificationStepPaths[step];
  // Null tells the caller that the step has no address; the caller turns it into an error.
  if (!names) return null;
  const [change, action] = names;
  // For 'ChangeEmail-VerifySms' and workflow w1 the path is consumers/change-email/w1/verify-sms.
  // The region is applied here because send gets no region later.
  return buildRindaleUrl(path`consumers/${change}/${workflowId}/${action}`, region);
};

/**
 * What the caller holds about a change in progress. The id and the step choose the address; the
 * other three fields make up the body.
 */
interface VerificationStep {
  workflowId: Id | null;
  /**
   * Null is looked up as an empty string, which is no key of the table, so the call ends in 'No
   * endpoint'.
   */
  verificationStep: string | null;
  /**
   * Goes out under the shorter name code.
   */
  verificationCode?: string | null;
  /**
   * This and newMobile are passed on whatever the step is; nothing here checks that the value fits
   * the step.
   */
  newEmail?: string | null;
  newMobile?: string | null;
}

/** Everything that is stored for a consumer is filed under this id. */
const readConsumer = async (response: Response) => {
  // The shared handling of the response comes first; if it rejects, its own error reaches the
  // caller and the id is never looked at.
  const record = await handleResponse(response);
  // Object() turns null or undefined into an empty object, so an empty answer fails with this
  // message and not with a TypeError about reading id. The test is for a truthy value, so an id of
  // 0 or an empty string is refused as well.
  if (!Object(record).id) throw new Error('The consumer record has no id');
  return record;
};

/** The signed-in consumer's own record, contact details and preferences. */
export const consumerEndpoints = {
  doFetchConsumerRequest: core(() =>
    get<ConsumerRecord>('consumers', { readAnswer: readConsumer }),
  ),
  doCreateConsumerProfileRequest: core((profile: object, creditCheckAgree?: boolean) =>
    post<ConsumerProfileRecord>('consumers/profile', {
      ...profile,
      shouldDoDuplicateIdentityCheck: true,
      creditCheckAgree,
    }),
  ),
  doUpdateConsumerProfileRequest: core((profile: object) => put('consumers/profile', profile)),
  doUpdateConsumerAddressRequest: core((address: object) =>
    put('consumers/profile/address', address),
  ),
  doFetchConsumerDeliveryAddressRequest: core(() =>
    getList<DeliveryAddress[]>('consumers/shipping-addresses'),
  ),
  doCreateConsumerDeliveryAddressRequest: core((address: object) =>
    post<DeliveryAddress>('consumers/shipping-addresses', address),
  ),
  doUpdateConsumerDeliveryAddressRequest: core((addressId: Id) =>
    put(path`consumers/shipping-addresses/${addressId}/preferred`),
  ),
  doDeleteConsumerDeliveryAddressRequest: core((addressId: Id) =>
    del(path`consumers/shipping-addresses/${addressId}`),
  ),

  doUpdateConsumerEmailStart: core((shieldHeaders?: ShieldHeaders | null) =>
    post<VerificationWorkflow>('consumers/change-email/start', undefined, { shieldHeaders }),
  ),
  doUpdateConsumerMobileStart: core((shieldHeaders?: ShieldHeaders | null) =>
    post<VerificationWorkflow>('consumers/change-mobile/start', undefined, { shieldHeaders }),
  ),
  // Written out by hand instead of through core, because the complete address depends on both the
  // step and the region. It keeps the same two-call shape, so callers use it like its neighbours:
  // first token and region, then the step.
  doUpdateConsumerVerificationStep:
    (accessToken?: string | null, region?: Region | null) =>
    ({ workflowId, verificationStep, verificationCode, newEmail, newMobile }: VerificationStep) => {
      const url = getEndpointForVerificationStep(verificationStep ?? '', workflowId ?? '', region);
      // Thrown synchronously, before any promise exists. A caller that only attaches a catch to
      // the returned promise won't see it, while an await inside a try block will.
      if (!url) throw new Error('No endpoint');
      // The same three keys are given for each step. With code 123 and only newEmail set,
      // newMobile is undefined here.
      return send(post(url, { code: verificationCode, newEmail, newMobile }), accessToken);
    },

  doFetchConsumerSubscriptionStatus: core(() =>
    get<SubscriptionsAnswer>('consumers/subscriptions/marketing'),
  ),
  doToggleConsumerSubscription: core((isSubscribed: boolean) => ({
    method: isSubscribed ? 'PUT' : 'DELETE',
    url: 'consumers/subscriptions/marketing',
  })),
  doToggleConsumerSubscriptionNew: core((email?: string, pushNotification?: string) =>
    post('consumers/subscriptions/marketing', { email, pushNotification }),
  ),
  getDataAnalyticsPreferences: core(() =>
    get<{ analyticsAllowed: boolean; strictlyNecessaryAllowed: boolean }>(
      'consumers/data-analytics',
    ),
  ),
  updateDataAnalyticsPreferences: core(
    (analyticsAllowed: boolean, strictlyNecessaryAllowed: boolean) =>
      post('consumers/data-analytics', { analyticsAllowed, strictlyNecessaryAllowed }),
  ),
  doFetchConsumerSessionsRequest: core(() => getList<ConsumerSession[]>('consumers/sessions')),
  doDeleteConsumerSessionRequest: core((sessionType: string, sessionId: Id) =>
    del(path`consumers/sessions/${sessionType}/${sessionId}`),
  ),
  doGetConsumerTagsWithData: core((includeData: boolean = true) =>
    getList<ConsumerTag[]>(includeData ? 'consumers/tags?includeData=true' : 'consumers/tags'),
  ),
  doCreateConsumerTag: core((tag: ConsumerTagPayload) => post('consumers/tags', tag)),
  doUpdateConsumerTag: core((tag: ConsumerTagPayload) => put('consumers/tags', tag)),

  doGetDeactivateConsumerEligibilityRequest: core(() =>
    get<DeactivationEligibility>('consumers/account/deactivate/eligible', {
      timeout: 'wholeAnswer',
    }),
  ),
  doDeactivateConsumerRequest: core((deactivateReason: string) => ({
    ...put('consumers/account/deactivate', { deactivateReason }),
    timeout: 'wholeAnswer',
  })),
  doReactivateConsumerRequest: core(() => ({
    ...put('consumers/account/reactivate'),
    timeout: 'wholeAnswer',
  })),
  doAddFlyerDetails: core(({ flyerDetails }: { flyerDetails: FlyerDetails }) =>
    post<FlyerDetails>('consumers/linked-accounts/qantas-frequent-flyer', {
      memberId: flyerDetails.memberId,
      surname: flyerDetails.surname,
    }),
  ),
  doRemoveFlyerDetails: core(({ flyerDetails }: { flyerDetails: { memberId?: string | null } }) =>
    del(path`consumers/linked-accounts/qantas-frequent-flyer/${flyerDetails.memberId ?? ''}`),
  ),
  doGetAlignPayDay: core(() => get<AlignPayDayRecord | null>('consumers/preferred-payment-day')),
  doSetAlignPayDay: core((preferredPaymentDay: PayDay | null) =>
    post('consumers/preferred-payment-day', { preferredPaymentDay }),
  ),
};
