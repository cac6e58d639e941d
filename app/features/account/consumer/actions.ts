import type { CountryCode, Region } from '#/core/constants/regions';
import { DEFAULT_COUNTRY_CODES_BY_REGION } from '#/core/constants/regions';
import { action, type Failure, type NoFields, type Success } from '#/core/state/actions';
import type {
  ConsumerAddress,
  ConsumerNames,
  ConsumerProfileRecord,
  ConsumerRecord,
  ConsumerSession,
  ConsumerTag,
  ConsumerTagPayload,
  DeactivationEligibility,
  DeliveryAddress,
  DeliveryAddressDraft,
  HeldError,
  InboxPreferenceAnswer,
  PersonalizedAdsAnswer,
  PromoWalletAnswer,
  SubscriptionsAnswer,
  VerificationStep,
  VerificationWorkflow,
} from './types';

export const FETCH_CONSUMER_REQUEST = 'consumer/FETCH_CONSUMER_REQUEST';
export const FETCH_CONSUMER_SUCCESS = 'consumer/FETCH_CONSUMER_SUCCESS';
export const FETCH_CONSUMER_FAILURE = 'consumer/FETCH_CONSUMER_FAILURE';
export const SET_REGION_DATA = 'consumer/SET_REGION_DATA';
export const CLEAR_REGISTER_EMAIL = 'consumer/CLEAR_REGISTER_EMAIL';
export const TERMS_APPROVED = 'consumer/TERMS_APPROVED';

export const CREATE_PROFILE_REQUEST = 'consumer/CREATE_PROFILE_REQUEST';
export const CREATE_PROFILE_SUCCESS = 'consumer/CREATE_PROFILE_SUCCESS';
export const CREATE_PROFILE_FAILURE = 'consumer/CREATE_PROFILE_FAILURE';
export const UPDATE_PROFILE_REQUEST = 'consumer/UPDATE_PROFILE_REQUEST';
export const UPDATE_PROFILE_SUCCESS = 'consumer/UPDATE_PROFILE_SUCCESS';
export const UPDATE_PROFILE_FAILURE = 'consumer/UPDATE_PROFILE_FAILURE';
export const UPDATE_CONSUMER_NAMES = 'consumer/UPDATE_CONSUMER_NAMES';
export const UPDATE_CONSUMER_DOB = 'consumer/UPDATE_CONSUMER_DOB';

export const UPDATE_CONSUMER_ADDRESS_REQUEST = 'consumer/UPDATE_CONSUMER_ADDRESS_REQUEST';
export const UPDATE_CONSUMER_ADDRESS_SUCCESS = 'consumer/UPDATE_CONSUMER_ADDRESS_SUCCESS';
export const UPDATE_CONSUMER_ADDRESS_FAILURE = 'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE';
export const UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE =
  'UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE';
export const VERIFY_CONSUMER_ADDRESS_REQUEST = 'VERIFY_CONSUMER_ADDRESS_REQUEST';
export const VERIFY_CONSUMER_ADDRESS_SUCCESS = 'VERIFY_CONSUMER_ADDRESS_SUCCESS';
export const VERIFY_CONSUMER_ADDRESS_FAILURE = 'VERIFY_CONSUMER_ADDRESS_FAILURE';

export const FETCH_CONSUMER_DELIVERY_ADDRESSES = 'consumer/FETCH_CONSUMER_DELIVERY_ADDRESSES';
export const FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS =
  'consumer/FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS';
export const FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE =
  'consumer/FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE';
export const CREATE_CONSUMER_DELIVERY_ADDRESS = 'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS';
export const CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS =
  'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS';
export const CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE =
  'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE';
export const UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED =
  'consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED';
export const UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCESS =
  'consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCES';
export const UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE =
  'consumer/UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE';
export const DELETE_CONSUMER_DELIVERY_ADDRESS = 'consumer/DELETE_CONSUMER_DELIVERY_ADDRESS';
export const DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS =
  'consumer/DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS';
export const DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE =
  'consumer/DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE';
export const VALIDATE_DELIVERY_PHONE_FAILURE = 'consumer/VALIDATE_DELIVERY_PHONE_FAILURE';

export const START_UPDATE_EMAIL_REQUEST = 'consumer/START_UPDATE_EMAIL_REQUEST';
export const START_UPDATE_EMAIL_SUCCESS = 'consumer/START_UPDATE_EMAIL_SUCCESS';
export const START_UPDATE_EMAIL_FAILURE = 'consumer/START_UPDATE_EMAIL_FAILURE';
export const START_UPDATE_MOBILE_REQUEST = 'consumer/START_UPDATE_MOBILE_REQUEST';
export const START_UPDATE_MOBILE_SUCCESS = 'consumer/START_UPDATE_MOBILE_SUCCESS';
export const START_UPDATE_MOBILE_FAILURE = 'consumer/START_UPDATE_MOBILE_FAILURE';
export const VERIFICATION_STEP_REQUEST = 'consumer/VERIFICATION_STEP_REQUEST';
export const VERIFICATION_STEP_SUCCESS = 'consumer/VERIFICATION_STEP_SUCCESS';
export const VERIFICATION_STEP_FAILURE = 'consumer/VERIFICATION_STEP_FAILURE';
export const NEXT_VERIFICATION_STEP = 'consumer/NEXT_VERIFICATION_STEP';
export const FINISH_VERIFICATION = 'consumer/FINISH_VERIFICATION';
export const RESEND_VERIFICATION_CODE = 'consumer/RESEND_VERIFICATION_CODE';
export const CLEAR_UPDATE_FINISHED = 'consumer/CLEAR_UPDATE_FINISHED';
export const PERSIST_CONSUMER_ERROR = 'consumer/PERSIST_CONSUMER_ERROR';

export const TOGGLE_SUBSCRIPTION_REQUEST = 'consumer/TOGGLE_SUBSCRIPTION_REQUEST';
export const TOGGLE_SUBSCRIPTION_SUCCESS = 'consumer/TOGGLE_SUBSCRIPTION_SUCCESS';
export const TOGGLE_SUBSCRIPTION_FAILURE = 'consumer/TOGGLE_SUBSCRIPTION_FAILURE';
export const FETCH_SUBSCRIPTION_STATUS_REQUEST = 'consumer/FETCH_SUBSCRIPTION_STATUS_REQUEST';
export const FETCH_SUBSCRIPTION_STATUS_SUCCESS = 'consumer/FETCH_SUBSCRIPTION_STATUS_SUCCESS';
export const FETCH_SUBSCRIPTION_STATUS_FAILURE = 'consumer/FETCH_SUBSCRIPTION_STATUS_FAILURE';

export const TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW =
  'consumer/TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW';
export const TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW =
  'consumer/TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW';
export const TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW =
  'consumer/TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW';
export const TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW = 'consumer/TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW';
export const TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW = 'consumer/TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW';
export const TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW = 'consumer/TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW';

export const FETCH_CONSUMER_INBOX_TOGGLE = 'consumer/FETCH_CONSUMER_INBOX';
export const FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS = 'consumer/FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS';
export const FETCH_CONSUMER_INBOX_TOGGLE_FAILURE = 'consumer/FETCH_CONSUMER_INBOX_TOGGLE_FAILURE';
export const UPDATE_CONSUMER_INBOX_TOGGLE = 'UPDATE_CONSUMER_INBOX_TOGGLE';
export const UPDATE_CONSUMER_INBOX_TOGGLE_SUCCESS = 'UPDATE_CONSUMER_INBOX_TOGGLE_SUCCESS';
export const UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE = 'UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE';
export const FETCH_CONSUMER_PERSONALIZED_ADS = 'consumer/FETCH_CONSUMER_PERSONALIZED_ADS';
export const FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS =
  'consumer/FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS';
export const FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE =
  'consumer/FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE';
export const UPDATE_CONSUMER_PERSONALIZED_ADS = 'consumer/UPDATE_CONSUMER_PERSONALIZED_ADS';
export const UPDATE_CONSUMER_PERSONALIZED_ADS_SUCCESS =
  'consumer/UPDATE_CONSUMER_PERSONALIZED_ADS_SUCCESS';
export const UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE =
  'consumer/UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE';
export const CLEAR_CONSUMER_MARKETING_ERROR = 'consumer/CLEAR_CONSUMER_MARKETING_ERROR';

export const FETCH_CONSUMER_PROMO_WALLET = 'consumer/FETCH_CONSUMER_PROMO_WALLET';
export const FETCH_CONSUMER_PROMO_WALLET_SUCCESS = 'consumer/FETCH_CONSUMER_PROMO_WALLET_SUCCESS';
export const FETCH_CONSUMER_PROMO_WALLET_FAILURE = 'consumer/FETCH_CONSUMER_PROMO_WALLET_FAILURE';
export const PROMO_WALLET_SESSION_VIEW = 'consumer/PROMO_WALLET_SESSION_VIEW';

export const FETCH_CONSUMER_SESSIONS_REQUEST = 'consumer/FETCH_CONSUMER_SESSIONS_REQUEST';
export const FETCH_CONSUMER_SESSIONS_SUCCESS = 'consumer/FETCH_CONSUMER_SESSIONS_SUCCESS';
export const FETCH_CONSUMER_SESSIONS_FAILURE = 'consumer/FETCH_CONSUMER_SESSIONS_FAILURE';
export const LOG_OUT_CONSUMER_SESSIONS_REQUEST = 'consumer/LOG_OUT_CONSUMER_SESSIONS_REQUEST';
export const LOG_OUT_CONSUMER_SESSIONS_SUCCESS = 'consumer/LOG_OUT_CONSUMER_SESSIONS_SUCCESS';
export const LOG_OUT_CONSUMER_SESSIONS_FAILURE = 'consumer/LOG_OUT_CONSUMER_SESSIONS_FAILURE';

export const GET_CONSUMER_TAGS = 'consumer/GET_CONSUMER_TAGS';
export const GET_CONSUMER_TAGS_SUCCESS = 'consumer/GET_CONSUMER_TAGS_SUCCESS';
export const GET_CONSUMER_TAGS_FAILURE = 'consumer/GET_CONSUMER_TAGS_FAILURE';
export const CREATE_CONSUMER_TAG = 'consumer/CREATE_CONSUMER_TAG';
export const CREATE_CONSUMER_TAG_SUCCESS = 'consumer/CREATE_CONSUMER_TAG_SUCCESS';
export const CREATE_CONSUMER_TAG_FAILURE = 'consumer/CREATE_CONSUMER_TAG_FAILURE';
export const UPDATE_CONSUMER_TAG = 'consumer/UPDATE_CONSUMER_TAG';
export const UPDATE_CONSUMER_TAG_SUCCESS = 'consumer/UPDATE_CONSUMER_TAG_SUCCESS';
export const UPDATE_CONSUMER_TAG_FAILURE = 'consumer/UPDATE_CONSUMER_TAG_FAILURE';

export const DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST = 'DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST';
export const DEACTIVATE_CONSUMER_ELIGIBILITY_SUCCESS = 'DEACTIVATE_CONSUMER_ELIGIBILITY_SUCCESS';
export const DEACTIVATE_CONSUMER_ELIGIBILITY_FAILURE = 'DEACTIVATE_CONSUMER_ELIGIBILITY_FAILURE';
export const DEACTIVATE_CONSUMER_REQUEST = 'DEACTIVATE_CONSUMER_REQUEST';
export const DEACTIVATE_CONSUMER_SUCCESS = 'DEACTIVATE_CONSUMER_SUCCESS';
export const DEACTIVATE_CONSUMER_FAILURE = 'DEACTIVATE_CONSUMER_FAILURE';
export const REACTIVATE_CONSUMER_REQUEST = 'REACTIVATE_CONSUMER_REQUEST';
export const REACTIVATE_CONSUMER_SUCCESS = 'REACTIVATE_CONSUMER_SUCCESS';
export const REACTIVATE_CONSUMER_FAILURE = 'REACTIVATE_CONSUMER_FAILURE';

declare module '#/core/state/actions' {
  interface ActionFields {
    [FETCH_CONSUMER_REQUEST]: NoFields;
    [FETCH_CONSUMER_SUCCESS]: Success<ConsumerRecord> & { isDuringCheck?: boolean };
    [FETCH_CONSUMER_FAILURE]: Failure;
    [SET_REGION_DATA]: { region: Region; countryCode: CountryCode };
    [CLEAR_REGISTER_EMAIL]: NoFields;
    [TERMS_APPROVED]: NoFields;

    [CREATE_PROFILE_REQUEST]: { address: ConsumerAddress };
    [CREATE_PROFILE_SUCCESS]: Success<ConsumerProfileRecord>;
    [CREATE_PROFILE_FAILURE]: Failure;
    [UPDATE_PROFILE_REQUEST]: { address: ConsumerAddress };
    [UPDATE_PROFILE_SUCCESS]: Success;
    [UPDATE_PROFILE_FAILURE]: Failure;
    [UPDATE_CONSUMER_NAMES]: { names: ConsumerNames };
    [UPDATE_CONSUMER_DOB]: { dob: Date };

    [UPDATE_CONSUMER_ADDRESS_REQUEST]: { address: ConsumerAddress; navigationScreen?: string };
    [UPDATE_CONSUMER_ADDRESS_SUCCESS]: Success & { address: ConsumerAddress };
    [UPDATE_CONSUMER_ADDRESS_FAILURE]: Failure;
    [UPDATE_CONSUMER_ADDRESS_VALIDATION_FAILURE]: NoFields;
    [VERIFY_CONSUMER_ADDRESS_REQUEST]: { address: ConsumerAddress };
    [VERIFY_CONSUMER_ADDRESS_SUCCESS]: NoFields;
    [VERIFY_CONSUMER_ADDRESS_FAILURE]: NoFields;

    [FETCH_CONSUMER_DELIVERY_ADDRESSES]: NoFields;
    [FETCH_CONSUMER_DELIVERY_ADDRESSES_SUCCESS]: Success<DeliveryAddress[]>;
    [FETCH_CONSUMER_DELIVERY_ADDRESSES_FAILURE]: Failure;
    [CREATE_CONSUMER_DELIVERY_ADDRESS]: { deliveryAddress: DeliveryAddressDraft };
    [CREATE_CONSUMER_DELIVERY_ADDRESS_SUCCESS]: Success<DeliveryAddress>;
    [CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE]: Failure;
    [UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED]: { id: DeliveryAddress['id'] };
    [UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_SUCCESS]: Success;
    [UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED_FAILURE]: Failure;
    [DELETE_CONSUMER_DELIVERY_ADDRESS]: { id: DeliveryAddress['id'] };
    [DELETE_CONSUMER_DELIVERY_ADDRESS_SUCCESS]: Success;
    [DELETE_CONSUMER_DELIVERY_ADDRESS_FAILURE]: Failure;
    [VALIDATE_DELIVERY_PHONE_FAILURE]: NoFields;

    [START_UPDATE_EMAIL_REQUEST]: { newEmail: string };
    [START_UPDATE_EMAIL_SUCCESS]: Success<VerificationWorkflow>;
    [START_UPDATE_EMAIL_FAILURE]: Failure;
    [START_UPDATE_MOBILE_REQUEST]: { newMobile: string };
    [START_UPDATE_MOBILE_SUCCESS]: Success<VerificationWorkflow>;
    [START_UPDATE_MOBILE_FAILURE]: Failure;
    [VERIFICATION_STEP_REQUEST]: { verificationCode?: string };
    [VERIFICATION_STEP_SUCCESS]: Success;
    [VERIFICATION_STEP_FAILURE]: Failure;
    [NEXT_VERIFICATION_STEP]: { verificationStep: VerificationStep | null };
    [FINISH_VERIFICATION]: { newEmail?: string | null; newMobile?: string | null };
    [RESEND_VERIFICATION_CODE]: { verificationStep: VerificationStep | null };
    [CLEAR_UPDATE_FINISHED]: NoFields;
    [PERSIST_CONSUMER_ERROR]: HeldError;

    [TOGGLE_SUBSCRIPTION_REQUEST]: { isSubscribed: boolean };
    [TOGGLE_SUBSCRIPTION_SUCCESS]: Success;
    [TOGGLE_SUBSCRIPTION_FAILURE]: Failure;
    [FETCH_SUBSCRIPTION_STATUS_REQUEST]: NoFields;
    [FETCH_SUBSCRIPTION_STATUS_SUCCESS]: Success<SubscriptionsAnswer>;
    [FETCH_SUBSCRIPTION_STATUS_FAILURE]: Failure;

    [TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW]: { emailOptin: boolean };
    [TOGGLE_SUBSCRIPTION_SUCCESS_EMAIL_NEW]: Success & { emailOptin: boolean };
    [TOGGLE_SUBSCRIPTION_FAILURE_EMAIL_NEW]: Failure & { emailOptin: boolean };
    [TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW]: { pushNotificationOptin: boolean };
    [TOGGLE_SUBSCRIPTION_SUCCESS_PUSH_NEW]: Success & { pushNotificationOptin: boolean };
    [TOGGLE_SUBSCRIPTION_FAILURE_PUSH_NEW]: Failure & { pushNotificationOptin: boolean };

    [FETCH_CONSUMER_INBOX_TOGGLE]: NoFields;
    [FETCH_CONSUMER_INBOX_TOGGLE_SUCCESS]: Success<InboxPreferenceAnswer>;
    [FETCH_CONSUMER_INBOX_TOGGLE_FAILURE]: Failure;
    [UPDATE_CONSUMER_INBOX_TOGGLE]: { optIn: boolean };
    [UPDATE_CONSUMER_INBOX_TOGGLE_SUCCESS]: Success & { optIn: boolean };
    [UPDATE_CONSUMER_INBOX_TOGGLE_FAILURE]: Failure & { optIn: boolean };
    [FETCH_CONSUMER_PERSONALIZED_ADS]: NoFields;
    [FETCH_CONSUMER_PERSONALIZED_ADS_SUCCESS]: Success<PersonalizedAdsAnswer> & {
      countryCode: CountryCode;
    };
    [FETCH_CONSUMER_PERSONALIZED_ADS_FAILURE]: Failure;
    [UPDATE_CONSUMER_PERSONALIZED_ADS]: { personalizedAds: boolean };
    [UPDATE_CONSUMER_PERSONALIZED_ADS_SUCCESS]: Success & { personalizedAds: boolean };
    [UPDATE_CONSUMER_PERSONALIZED_ADS_FAILURE]: Failure & { personalizedAds: boolean };
    [CLEAR_CONSUMER_MARKETING_ERROR]: NoFields;

    [FETCH_CONSUMER_PROMO_WALLET]: NoFields;
    [FETCH_CONSUMER_PROMO_WALLET_SUCCESS]: Success<PromoWalletAnswer>;
    [FETCH_CONSUMER_PROMO_WALLET_FAILURE]: Failure;
    [PROMO_WALLET_SESSION_VIEW]: NoFields;

    [FETCH_CONSUMER_SESSIONS_REQUEST]: NoFields;
    [FETCH_CONSUMER_SESSIONS_SUCCESS]: Success<ConsumerSession[]>;
    [FETCH_CONSUMER_SESSIONS_FAILURE]: Failure;
    [LOG_OUT_CONSUMER_SESSIONS_REQUEST]: { sessionType: string; id: string };
    [LOG_OUT_CONSUMER_SESSIONS_SUCCESS]: Success;
    [LOG_OUT_CONSUMER_SESSIONS_FAILURE]: Failure;

    [GET_CONSUMER_TAGS]: NoFields;
    [GET_CONSUMER_TAGS_SUCCESS]: Success<ConsumerTag[]>;
    [GET_CONSUMER_TAGS_FAILURE]: Failure;
    [CREATE_CONSUMER_TAG]: { payload: ConsumerTagPayload };
    [CREATE_CONSUMER_TAG_SUCCESS]: Success;
    [CREATE_CONSUMER_TAG_FAILURE]: Failure;
    [UPDATE_CONSUMER_TAG]: { payload: ConsumerTagPayload };
    [UPDATE_CONSUMER_TAG_SUCCESS]: Success;
    [UPDATE_CONSUMER_TAG_FAILURE]: Failure;

    [DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST]: NoFields;
    [DEACTIVATE_CONSUMER_ELIGIBILITY_SUCCESS]: Success<DeactivationEligibility>;
    [DEACTIVATE_CONSUMER_ELIGIBILITY_FAILURE]: Failure;
    [DEACTIVATE_CONSUMER_REQUEST]: { deactivationReason: string };
    [DEACTIVATE_CONSUMER_SUCCESS]: Success;
    [DEACTIVATE_CONSUMER_FAILURE]: Failure;
    [REACTIVATE_CONSUMER_REQUEST]: NoFields;
    [REACTIVATE_CONSUMER_SUCCESS]: Success;
    [REACTIVATE_CONSUMER_FAILURE]: Failure;
  }
}

export const fetchConsumer = () => action(FETCH_CONSUMER_REQUEST);

export const setRegionData = (region: Region, countryCode?: CountryCode | null) =>
  action(SET_REGION_DATA, {
    region,
    countryCode: countryCode ?? DEFAULT_COUNTRY_CODES_BY_REGION[region],
  });

export const termsApproved = () => action(TERMS_APPROVED);

export const createConsumerProfile = (address: ConsumerAddress) =>
  action(CREATE_PROFILE_REQUEST, { address });

export const updateConsumerProfile = (address: ConsumerAddress) =>
  action(UPDATE_PROFILE_REQUEST, { address });

export const updateConsumerNames = (names: ConsumerNames) =>
  action(UPDATE_CONSUMER_NAMES, { names });

export const updateConsumerDob = (dob: Date) => action(UPDATE_CONSUMER_DOB, { dob });

/** Without a screen to open, a successful update goes back. */
export const updateConsumerAddress = (address: ConsumerAddress, navigationScreen?: string) =>
  action(UPDATE_CONSUMER_ADDRESS_REQUEST, { address, navigationScreen });

export const verifyConsumerAddress = (address: ConsumerAddress) =>
  action(VERIFY_CONSUMER_ADDRESS_REQUEST, { address });

export const fetchConsumerDeliveryAddresses = () => action(FETCH_CONSUMER_DELIVERY_ADDRESSES);

export const createNewConsumerDeliveryAddress = (deliveryAddress: DeliveryAddressDraft) =>
  action(CREATE_CONSUMER_DELIVERY_ADDRESS, { deliveryAddress });

export const updateConsumerDeliveryPreferred = (id: DeliveryAddress['id']) =>
  action(UPDATE_CONSUMER_DELIVERY_ADDRESS_PREFERRED, { id });

export const deleteConsumerDeliveryAddress = (id: DeliveryAddress['id']) =>
  action(DELETE_CONSUMER_DELIVERY_ADDRESS, { id });

export const startUpdateConsumerEmail = (newEmail: string) =>
  action(START_UPDATE_EMAIL_REQUEST, { newEmail });

export const startUpdateConsumerMobile = (newMobile: string) =>
  action(START_UPDATE_MOBILE_REQUEST, { newMobile });

export const doVerificationStep = (verificationCode?: string) =>
  action(VERIFICATION_STEP_REQUEST, { verificationCode });

/** Takes the step that was just sent. */
export const stepForward = (verificationStep: VerificationStep | null) =>
  action(NEXT_VERIFICATION_STEP, { verificationStep });

export const finishVerification = (newEmail?: string | null, newMobile?: string | null) =>
  action(FINISH_VERIFICATION, { newEmail, newMobile });

export const resendVerificationCode = (verificationStep: VerificationStep | null) =>
  action(RESEND_VERIFICATION_CODE, { verificationStep });

export const clearUpdateFinished = () => action(CLEAR_UPDATE_FINISHED);

export const persistConsumerError = (errorKey: string | null, errorMessage: string | null) =>
  action(PERSIST_CONSUMER_ERROR, { errorKey, errorMessage });

export const toggleSubscription = (isSubscribed: boolean) =>
  action(TOGGLE_SUBSCRIPTION_REQUEST, { isSubscribed });

export const fetchSubscriptionStatus = () => action(FETCH_SUBSCRIPTION_STATUS_REQUEST);

export const toggleSubscriptionEmailNew = (emailOptin: boolean) =>
  action(TOGGLE_SUBSCRIPTION_REQUEST_EMAIL_NEW, { emailOptin });

export const toggleSubscriptionPushNew = (pushNotificationOptin: boolean) =>
  action(TOGGLE_SUBSCRIPTION_REQUEST_PUSH_NEW, { pushNotificationOptin });

export const fetchConsumerInboxAction = () => action(FETCH_CONSUMER_INBOX_TOGGLE);

export const toggleInbox = (optIn: boolean) => action(UPDATE_CONSUMER_INBOX_TOGGLE, { optIn });

export const fetchConsumerPersonalizedAdsAction = () => action(FETCH_CONSUMER_PERSONALIZED_ADS);

export const togglePersonalizedAds = (personalizedAds: boolean) =>
  action(UPDATE_CONSUMER_PERSONALIZED_ADS, { personalizedAds });

export const clearConsumerMarketingErrorAction = () => action(CLEAR_CONSUMER_MARKETING_ERROR);

export const fetchConsumerPromoWallet = () => action(FETCH_CONSUMER_PROMO_WALLET);

export const viewPromoWalletSession = () => action(PROMO_WALLET_SESSION_VIEW);

export const fetchConsumerSession = () => action(FETCH_CONSUMER_SESSIONS_REQUEST);

export const logoutConsumerSession = (sessionType: string, id: string) =>
  action(LOG_OUT_CONSUMER_SESSIONS_REQUEST, { sessionType, id });

export const getConsumerTags = () => action(GET_CONSUMER_TAGS);

export const createConsumerTag = (payload: ConsumerTagPayload) =>
  action(CREATE_CONSUMER_TAG, { payload });

export const updateConsumerTag = (payload: ConsumerTagPayload) =>
  action(UPDATE_CONSUMER_TAG, { payload });

export const getDeactivateConsumerEligibility = () =>
  action(DEACTIVATE_CONSUMER_ELIGIBILITY_REQUEST);

export const deactivateConsumer = (deactivationReason: string) =>
  action(DEACTIVATE_CONSUMER_REQUEST, { deactivationReason });

export const reactivateConsumer = () => action(REACTIVATE_CONSUMER_REQUEST);
