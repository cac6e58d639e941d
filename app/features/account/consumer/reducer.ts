import { CLEAR_ERROR } from '#/core/errors/actions';
import { asApiError } from '#/core/errors/asApiError';
import { t } from '#/core/i18n/I18n';
import { GENERIC_ERROR_CODE } from '#/core/requests/constants';
import type { AppAction } from '#/core/state/actions';
import { singleObjectFromSingleResponse } from '#/core/state/stateFromResponse';
import {
  FINISH_ID_CHECK_WORKFLOW,
  VERIFY_CONSUMER_PROFILE_REQUEST,
} from '#/features/comingIn/idCheck/actions';
import { REGISTER_SUCCESS } from '#/features/comingIn/register/actions';
import * as actions from './actions';
import { getConsumerError } from './getConsumerError';
import type {
  ConsumerProfile,
  ConsumerRecord,
  ConsumerState,
  MarketingSubscription,
  PreferenceSource,
  PromoWallet,
  SubscriptionStatus,
} from './types';
import { getNextStep, getResendStep } from './verificationSteps';
import { paymentMethodOnThisDevice } from './walletPayment';

const NO_ERROR = { errorKey: null, errorMessage: null };

export const initialState: ConsumerState = {
  accountStatus: null,
  id: null,
  profile: null,
  profileConfirmed: false,
  email: null,
  mobileNumber: null,
  isFetching: false,
  isPosting: false,
  countryCode: null,
  region: null,
  ...NO_ERROR,
  newEmail: null,
  newMobile: null,
  workflowId: null,
  verificationCode: null,
  verificationStep: null,
  updateFinished: false,
  isSubscribed: false,
  marketingSubscription: {
    emailOptin: false,
    pushNotificationOptin: false,
    inboxOptin: false,
    personalizedAdsOptin: false,
  },
  unloadedPreferences: [],
  preferredPaymentMethod: 'CREDIT_CARD',
  lumoraCardEligible: false,
  sessions: [],
  orderHistoryPresent: false,
  isBarcodeEligible: false,
  deliveryAddresses: [],
  promoWallet: { viewedInSession: false, isFetching: false, errorMessage: null, coupons: null },
  frozenStatus: { accountFrozen: null, selfExclusion: null, selfExclusionReason: null },
  deactivationEligibility: { eligible: null, nonZeroBalanceOrders: null, pendingOrders: null },
  persistedError: NO_ERROR,
  tags: { data: null, error: null },
};

const toProfile = (record: ConsumerRecord['profile']): ConsumerProfile =>
  singleObjectFromSingleResponse(record ?? {});

const fromRecord = (state: ConsumerState, record: ConsumerRecord): ConsumerState => ({
  ...state,
  id: record.id,
  email: record.email,
  mobileNumber: record.mobileNumber,
  profile: toProfile(record.profile),
  profileConfirmed: record.profileConfirmed,
  countryCode: record.countryCode,
  accountStatus: record.accountStatus,
  orderHistoryPresent: record.orderHistoryPresent,
  frozenStatus: record.frozenStatus,
  lumoraCardEligible: record.posCardEligible,
  preferredPaymentMethod: paymentMethodOnThisDevice(record.preferredPaymentMethod),
  isBarcodeEligible: record.posBarcodeEligible ?? true,
  isFetching: false,
});

const isSubscribed = (status?: SubscriptionStatus) => status === 'SUBSCRIBED';

const withMarketing = (
  state: ConsumerState,
  isPosting: boolean,
  change: Partial<MarketingSubscription>,
): ConsumerState => ({
  ...state,
  isPosting,
  marketingSubscription: { ...state.marketingSubscription, ...change },
});

const afterLoad = (
  state: ConsumerState,
  source: PreferenceSource,
  hasFailed = false,
): ConsumerState => {
  const others = state.unloadedPreferences.filter(unloaded => unloaded !== source);
  return { ...state, unloadedPreferences: hasFailed ? [...others, source] : others };
};

const withPromoWallet = (state: ConsumerState, change: Partial<PromoWallet>): ConsumerState => ({
  ...state,
  promoWallet: { ...state.promoWallet, ...change },
});

export const consumer = (
  state: ConsumerState | undefined = initialState,
  action: AppAction,
): ConsumerState => {
  switch (action.type) {
    case actions.FETCH_CONSUMER_REQUEST:
    case actions.FETCH_CONSUMER_DELIVERY_ADDRESSES:
    case actions.GET_CONSUMER_TAGS:
    case actions.DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST:
    case actions.FETCH_CONSUMER_SESSIONS_REQUEST:
    case actions.LOG_OUT_CONSUMER_SESSIONS_REQUEST:
      return { ...state, isFetching: true };
    case actions.FETCH_CONSUMER_FAILURE:
    case actions.DEACTIVATE_CONSUMER_ELIGIBILITY_FAILURE:
    case actions.FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE:
    case actions.FETCH_CONSUMER_SESSIONS_FAILURE:
    case actions.LOG_OUT_CONSUMER_SESSIONS_SUCCESS:
    case actions.LOG_OUT_CONSUMER_SESSIONS_FAILURE:
      return { ...state, isFetching: false };
    case actions.FETCH_CONSUMER_SUCCESS: {
      const fetched = fromRecord(state, action.data);
      if (!action.isDuringCheck) return fetched;
      return { ...fetched, profile: { ...state.profile, address: fetched.profile?.address } };
    }
    case REGISTER_SUCCESS:
      return { ...state, email: action.email ?? null };
    case actions.CLEAR_REGISTER_EMAIL:
      return { ...state, email: null };
    case actions.SET_REGION_DATA:
      return { ...state, region: action.region, countryCode: action.countryCode };

    case actions.TERMS_APPROVED:
    case actions.UPDATE_PROFILE_REQUEST:
    case actions.CREATE_CONSUMER_TAG:
    case actions.UPDATE_CONSUMER_TAG:
    case actions.REACTIVATE_CONSUMER_REQUEST:
    case actions.DEACTIVATE_CONSUMER_REQUEST:
    case actions.FETCH_SUBSCRIPTION_STATUS_REQUEST:
      return { ...state, isPosting: true };
    case actions.UPDATE_PROFILE_SUCCESS:
    case actions.UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE:
    case actions.CREATE_CONSUMER_TAG_SUCCESS:
    case actions.UPDATE_CONSUMER_TAG_SUCCESS:
    case actions.REACTIVATE_CONSUMER_SUCCESS:
    case actions.DEACTIVATE_CONSUMER_SUCCESS:
    case actions.VERIFICATION_STEP_SUCCESS:
    case FINISH_ID_CHECK_WORKFLOW:
      return { ...state, isPosting: false };
    case actions.UPDATE_CONSUMER_ADDRESS_SUCCESS:
      return {
        ...state,
        isPosting: false,
        profile: state.profile && { ...state.profile, address: action.address },
      };
    case actions.CREATE_PROFILE_SUCCESS:
      return { ...state, profile: toProfile(action.data) };
    case actions.UPDATE_PROFILE_FAILURE:
    case actions.CREATE_PROFILE_FAILURE:
    case actions.UPDATE_CONSUMER_ADDRESS_FAILURE:
      return { ...state, isPosting: false, ...getConsumerError(action, state.countryCode) };
    case VERIFY_CONSUMER_PROFILE_REQUEST:
      return { ...state, errorMessage: null };
    case actions.UPDATE_CONSUMER_ADDRESS_REQUEST:
      return { ...state, isPosting: true, ...NO_ERROR };
    case actions.UPDATE_CONSUMER_NAMES:
      return state.profile
        ? { ...state, profile: { ...state.profile, name: action.names } }
        : state;
    case actions.UPDATE_CONSUMER_DOB:
      return state.profile ? { ...state, profile: { ...state.profile, dob: action.dob } } : state;

    case actions.FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS:
      return { ...state, deliveryAddresses: action.data, isFetching: false, ...NO_ERROR };
    case actions.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE:
      return { ...state, isFetching: false, ...getConsumerError(action) };
    case actions.VALIDATE_DELIVERY_PHONE_FAILURE:
      return {
        ...state,
        errorKey: 'invalid_object',
        errorMessage: t(
          `consumer.reducer.${actions.CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE}.invalid_object`,
        ),
      };

    case actions.START_UPDATE_EMAIL_REQUEST:
      return {
        ...state,
        isPosting: true,
        newEmail: action.newEmail,
        updateFinished: false,
        ...NO_ERROR,
      };
    case actions.START_UPDATE_MOBILE_REQUEST:
      return {
        ...state,
        isPosting: true,
        newMobile: action.newMobile,
        updateFinished: false,
        ...NO_ERROR,
      };
    case actions.START_UPDATE_EMAIL_SUCCESS:
      return {
        ...state,
        isPosting: false,
        workflowId: action.data.id,
        verificationStep: 'ChangeEmail-VerifySms',
      };
    case actions.START_UPDATE_MOBILE_SUCCESS:
      return {
        ...state,
        isPosting: false,
        workflowId: action.data.id,
        verificationStep: 'ChangeMobile-VerifyEmail',
      };
    case actions.START_UPDATE_EMAIL_FAILURE:
    case actions.START_UPDATE_MOBILE_FAILURE:
    case actions.VERIFICATION_STEP_FAILURE:
      return { ...state, isPosting: false, ...getConsumerError(action) };
    case actions.FETCH_SUBSCRIPTION_STATUS_FAILURE:
      return {
        ...afterLoad(state, 'channels', true),
        isPosting: false,
        ...getConsumerError(action),
      };
    case actions.VERIFICATION_STEP_REQUEST:
      return {
        ...state,
        isPosting: true,
        verificationCode: action.verificationCode ?? null,
        ...NO_ERROR,
      };
    case actions.NEXT_VERIFICATION_STEP:
      return {
        ...state,
        verificationStep: getNextStep(action.verificationStep),
        verificationCode: null,
      };
    case actions.RESEND_VERIFICATION_CODE:
      return { ...state, verificationStep: getResendStep(action.verificationStep), ...NO_ERROR };
    case actions.FINISH_VERIFICATION:
      return {
        ...state,
        email: action.newEmail || state.email,
        mobileNumber: action.newMobile || state.mobileNumber,
        updateFinished: true,
      };
    case actions.CLEAR_UPDATE_FINISHED:
      return { ...state, updateFinished: false, persistedError: NO_ERROR, ...NO_ERROR };
    case actions.PERSIST_CONSUMER_ERROR:
      return {
        ...state,
        persistedError: { errorKey: action.errorKey, errorMessage: action.errorMessage },
      };
    case CLEAR_ERROR:
      return { ...state, ...NO_ERROR };

    case actions.FETCH_SUBSCRIPTION_STATUS_SUCCESS:
      return {
        ...withMarketing(afterLoad(state, 'channels'), false, {
          emailOptin: isSubscribed(action.data.email),
          pushNotificationOptin: isSubscribed(action.data.pushNotification),
        }),
        // A move of the switch that is still to be sent stays on show.
        ...(state.wasSubscribed === undefined
          ? { isSubscribed: isSubscribed(action.data.status) }
          : { wasSubscribed: isSubscribed(action.data.status) }),
      };
    case actions.TOGGLE_SUBSCRIPTION_REQUEST:
      return {
        ...state,
        isPosting: true,
        isSubscribed: action.isSubscribed,
        wasSubscribed: state.wasSubscribed ?? state.isSubscribed,
      };
    case actions.TOGGLE_SUBSCRIPTION_SUCCESS:
      return { ...state, isPosting: false, wasSubscribed: undefined, ...NO_ERROR };
    case actions.TOGGLE_SUBSCRIPTION_FAILURE:
      return {
        ...state,
        isPosting: false,
        isSubscribed: state.wasSubscribed ?? !state.isSubscribed,
        wasSubscribed: undefined,
        ...getConsumerError(action),
      };
    case actions.TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW:
      return withMarketing(state, true, { emailOptin: action.emailOptin, errorMessage: null });
    case actions.TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW:
      return withMarketing(state, false, { emailOptin: action.emailOptin, errorMessage: null });
    case actions.TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW:
      return withMarketing(state, false, {
        emailOptin: action.emailOptin,
        ...getConsumerError(action),
      });
    case actions.TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW:
      return withMarketing(state, true, {
        pushNotificationOptin: action.pushNotificationOptin,
        errorMessage: null,
      });
    case actions.TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW:
      return withMarketing(state, false, {
        pushNotificationOptin: action.pushNotificationOptin,
        errorMessage: null,
      });
    case actions.TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW:
      return withMarketing(state, false, {
        pushNotificationOptin: action.pushNotificationOptin,
        ...getConsumerError(action),
      });

    case actions.FETCH_CONSUMER_INBOX_TOGGLE:
      return withMarketing(state, true, { errorMessage: null });
    case actions.FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS:
      return withMarketing(afterLoad(state, 'inbox'), false, { inboxOptin: action.data.optIn });
    case actions.FETCH_CONSUMER_INBOX_TOGGLE_FAILURE:
      return withMarketing(afterLoad(state, 'inbox', true), false, getConsumerError(action));
    case actions.FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE:
      return withMarketing(afterLoad(state, 'ads', true), false, getConsumerError(action));
    case actions.UPDATE_CONSUMER_INBOX_TOGGLE:
      return withMarketing(state, true, { inboxOptin: action.optIn, errorMessage: null });
    case actions.UPDATE_CONSUMER_INBOX_TOGGLE_SUCCESS:
      return withMarketing(state, false, { inboxOptin: action.optIn, errorMessage: null });
    case actions.UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE:
      return withMarketing(state, false, {
        inboxOptin: action.optIn,
        ...getConsumerError(action),
      });
    case actions.FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS:
      return withMarketing(afterLoad(state, 'ads'), false, {
        // Britain asks for a choice before ads may be personal; elsewhere silence is consent.
        personalizedAdsOptin:
          isSubscribed(action.data.personalizedAds) ||
          (action.countryCode !== 'GB' && action.data.personalizedAds === 'UNDECIDED'),
      });
    case actions.UPDATE_CONSUMER_PERSONALIZED_ADS:
      return withMarketing(state, true, {
        personalizedAdsOptin: action.personalizedAds,
        errorMessage: null,
      });
    case actions.UPDATE_CONSUMER_PERSONALIZED_ADS_SUCCESS:
      return withMarketing(state, false, {
        personalizedAdsOptin: action.personalizedAds,
        errorMessage: null,
      });
    case actions.UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE:
      return withMarketing(state, false, {
        personalizedAdsOptin: action.personalizedAds,
        ...getConsumerError(action),
      });
    case actions.CLEAR_CONSUMER_MARKETING_ERROR:
      return withMarketing(state, state.isPosting, { errorMessage: null });

    case actions.PROMO_WALLET_SESSION_VIEW:
      return withPromoWallet(state, { viewedInSession: true });
    case actions.FETCH_CONSUMER_PROMO_WALLET:
      return withPromoWallet(state, { isFetching: true });
    case actions.FETCH_CONSUMER_PROMO_WALLET_SUCCESS:
      return withPromoWallet(state, {
        isFetching: false,
        errorMessage: null,
        coupons: action.data.coupons,
      });
    case actions.FETCH_CONSUMER_PROMO_WALLET_FAILURE:
      return withPromoWallet(state, { isFetching: false, ...getConsumerError(action) });

    case actions.FETCH_CONSUMER_SESSIONS_SUCCESS:
      return { ...state, sessions: action.data, isFetching: false };
    case actions.GET_CONSUMER_TAGS_SUCCESS:
      return { ...state, isFetching: false, tags: { ...state.tags, data: action.data } };
    case actions.GET_CONSUMER_TAGS_FAILURE:
    case actions.CREATE_CONSUMER_TAG_FAILURE:
    case actions.UPDATE_CONSUMER_TAG_FAILURE:
      return {
        ...state,
        isPosting: false,
        isFetching: false,
        tags: { ...state.tags, error: action.error },
      };
    case actions.DEACTIVATE_CONSUMER_ELIGIBILITY_SUCCESS:
      return { ...state, deactivationEligibility: { ...action.data }, isFetching: false };
    case actions.REACTIVATE_CONSUMER_FAILURE:
    case actions.DEACTIVATE_CONSUMER_FAILURE: {
      const { json } = asApiError(action.error);
      return {
        ...state,
        isPosting: false,
        errorKey: String(json?.errorCode ?? GENERIC_ERROR_CODE),
        errorMessage: json?.message ?? null,
      };
    }
    default:
      return state;
  }
};
