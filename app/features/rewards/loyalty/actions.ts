import { action, type Failure, NO_ACTION, type NoFields, type Success } from '#/core/state/actions';
import type { OrderId } from '#/features/paying/orders/types';
import type {
  AffiliateOffersAnswer,
  EnrollmentAnswer,
  GiftCardsAnswer,
  GPCOptInAnswer,
  GPCSharedInviteAnswer,
  GPCTeamAnswer,
  GroupPointChallenge,
  LoyaltyOffersAnswer,
  LoyaltyStatusAnswer,
  LoyaltyToastInfo,
  NPUFAnswer,
  SixtyDayQuestAnswer,
} from './types';

export const GET_LOYALTY_STATUS_REQUEST = 'loyalty/GET_LOYALTY_STATUS_REQUEST';
export const GET_LOYALTY_STATUS_SUCCESS = 'loyalty/GET_LOYALTY_STATUS_SUCCESS';
export const GET_LOYALTY_STATUS_FAILURE = 'loyalty/GET_LOYALTY_STATUS_FAILURE';
export const CHANGE_ENROLLMENT_REQUEST = 'loyalty/CHANGE_ENROLLMENT_REQUEST';
export const CHANGE_ENROLLMENT_SUCCESS = 'loyalty/CHANGE_ENROLLMENT_SUCCESS';
export const CHANGE_ENROLLMENT_FAILURE = 'loyalty/CHANGE_ENROLLMENT_FAILURE';
export const GET_OFFERS_REQUEST = 'loyalty/GET_OFFERS_REQUEST';
export const GET_OFFERS_SUCCESS = 'loyalty/GET_OFFERS_SUCCESS';
export const GET_OFFERS_FAILURE = 'loyalty/GET_OFFERS_FAILURE';
export const GET_NUVRA_AFFILIATE_OFFERS_REQUEST = 'loyalty/GET_NUVRA_AFFILIATE_OFFERS_REQUEST';
export const GET_NUVRA_AFFILIATE_OFFERS_SUCCESS = 'loyalty/GET_NUVRA_AFFILIATE_OFFERS_SUCCESS';
export const GET_NUVRA_AFFILIATE_OFFERS_FAILURE = 'loyalty/GET_NUVRA_AFFILIATE_OFFERS_FAILURE';
export const ACTIVATE_OFFERS_REQUEST = 'loyalty/ACTIVATE_OFFERS_REQUEST';
export const ACTIVATE_OFFERS_SUCCESS = 'loyalty/ACTIVATE_OFFERS_SUCCESS';
export const ACTIVATE_OFFERS_FAILURE = 'loyalty/ACTIVATE_OFFERS_FAILURE';
export const GET_GIFT_CARDS_REQUEST = 'loyalty/GET_GIFT_CARDS_REQUEST';
export const GET_GIFT_CARDS_SUCCESS = 'loyalty/GET_GIFT_CARDS_SUCCESS';
export const GET_GIFT_CARDS_FAILURE = 'loyalty/GET_GIFT_CARDS_FAILURE';
export const GET_NPUF_ENROLLMENT_REQUEST = 'loyalty/GET_NPUF_ENROLLMENT_REQUEST';
export const GET_NPUF_ENROLLMENT_SUCCESS = 'loyalty/GET_NPUF_ENROLLMENT_SUCCESS';
export const GET_NPUF_ENROLLMENT_FAILURE = 'loyalty/GET_NPUF_ENROLLMENT_FAILURE';
export const CHANGE_NPUF_ENROLLMENT_REQUEST = 'loyalty/CHANGE_NPUF_ENROLLMENT_REQUEST';
export const CHANGE_NPUF_ENROLLMENT_SUCCESS = 'loyalty/CHANGE_NPUF_ENROLLMENT_SUCCESS';
export const CHANGE_NPUF_ENROLLMENT_FAILURE = 'loyalty/CHANGE_NPUF_ENROLLMENT_FAILURE';
export const GET_LOYALTY_GPC_REQUEST = 'loyalty/GET_LOYALTY_GPC_REQUEST';
export const GET_LOYALTY_GPC_SUCCESS = 'loyalty/GET_LOYALTY_GPC_SUCCESS';
export const GET_LOYALTY_GPC_FAILURE = 'loyalty/GET_LOYALTY_GPC_FAILURE';
export const GPC_OPT_IN_REQUEST = 'loyalty/GPC_OPT_IN_REQUEST';
export const GPC_OPT_IN_SUCCESS = 'loyalty/GPC_OPT_IN_SUCCESS';
export const GPC_OPT_IN_FAILURE = 'loyalty/GPC_OPT_IN_FAILURE';
export const GET_GPC_TEAM_REQUEST = 'loyalty/GET_GPC_TEAM_REQUEST';
export const GET_GPC_TEAM_SUCCESS = 'loyalty/GET_GPC_TEAM_SUCCESS';
export const GET_GPC_TEAM_FAILURE = 'loyalty/GET_GPC_TEAM_FAILURE';
export const GET_SIXTY_DAY_QUEST_INFO_REQUEST = 'loyalty/GET_SIXTY_DAY_QUEST_INFO_REQUEST';
export const GET_SIXTY_DAY_QUEST_INFO_SUCCESS = 'loyalty/GET_SIXTY_DAY_QUEST_INFO_SUCCESS';
export const GET_SIXTY_DAY_QUEST_INFO_FAILURE = 'loyalty/GET_SIXTY_DAY_QUEST_INFO_FAILURE';
export const GPC_SHARED_INVITE_REQUEST = 'loyalty/GPC_SHARED_INVITE_REQUEST';
export const GPC_SHARED_INVITE_SUCCESS = 'loyalty/GPC_SHARED_INVITE_SUCCESS';
export const GPC_SHARED_INVITE_FAILURE = 'loyalty/GPC_SHARED_INVITE_FAILURE';

export const SET_LOYALTY_USER_AS_HELD_OUT = 'loyalty/SET_LOYALTY_USER_AS_HELD_OUT';
export const UPDATE_HUB_TUTORIAL = 'loyalty/UPDATE_HUB_TUTORIAL';
export const UPDATE_SHOW_UNLOCKED_TIER_BOTTOM_SHEET =
  'loyalty/UPDATE_SHOW_UNLOCKED_TIER_BOTTOM_SHEET';
export const UPDATE_SHOW_IN_APP_BROWSER_OFFER_TOAST =
  'loyalty/UPDATE_SHOW_IN_APP_BROWSER_OFFER_TOAST';
export const UPDATE_SHOW_OFFER_SHARING_TOOLTIP = 'loyalty/UPDATE_SHOW_OFFER_SHARING_TOOLTIP';
export const UPDATE_SHOWN_GPC_SUCCESS_SCREEN = 'loyalty/UPDATE_SHOWN_GPC_SUCCESS_SCREEN';
export const SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT = 'loyalty/SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT';
export const ENROLL_AND_ACTIVATE_OFFERS = 'loyalty/ENROLL_AND_ACTIVATE_OFFERS';
export const GO_TO_GPC_SCREEN = 'loyalty/GO_TO_GPC_SCREEN';
export const CLEAR_GPC_FROM_INVITE = 'loyalty/CLEAR_GPC_FROM_INVITE';

interface GPCOptIn {
  challengeUuid: string;
  consumerUuid: string;
  /** What the team sees. */
  consumerName: string;
  /** None for a new team. */
  teamUuid?: string | null;
  isInvite?: boolean;
}

type WithContext = { screenContext: string };
type WithOffers = { offerIds: readonly number[] };
type Shown = { show: boolean };

declare module '#/core/state/actions' {
  interface ActionFields {
    [GET_LOYALTY_STATUS_REQUEST]: NoFields;
    [GET_LOYALTY_STATUS_SUCCESS]: Success<LoyaltyStatusAnswer>;
    [GET_LOYALTY_STATUS_FAILURE]: Failure;
    [CHANGE_ENROLLMENT_REQUEST]: WithContext & { optIn: boolean };
    [CHANGE_ENROLLMENT_SUCCESS]: Success<EnrollmentAnswer>;
    [CHANGE_ENROLLMENT_FAILURE]: Failure;
    [GET_OFFERS_REQUEST]: WithContext;
    [GET_OFFERS_SUCCESS]: Success<LoyaltyOffersAnswer>;
    [GET_OFFERS_FAILURE]: Failure;
    [GET_NUVRA_AFFILIATE_OFFERS_REQUEST]: WithContext;
    [GET_NUVRA_AFFILIATE_OFFERS_SUCCESS]: Success<AffiliateOffersAnswer>;
    [GET_NUVRA_AFFILIATE_OFFERS_FAILURE]: Failure;
    [ACTIVATE_OFFERS_REQUEST]: WithOffers;
    [ACTIVATE_OFFERS_SUCCESS]: Success<LoyaltyOffersAnswer>;
    [ACTIVATE_OFFERS_FAILURE]: Failure;
    [GET_GIFT_CARDS_REQUEST]: NoFields;
    [GET_GIFT_CARDS_SUCCESS]: Success<GiftCardsAnswer>;
    [GET_GIFT_CARDS_FAILURE]: Failure;
    [GET_NPUF_ENROLLMENT_REQUEST]: NoFields;
    [GET_NPUF_ENROLLMENT_SUCCESS]: Success<NPUFAnswer>;
    [GET_NPUF_ENROLLMENT_FAILURE]: Failure;
    [CHANGE_NPUF_ENROLLMENT_REQUEST]: { enrollNPUF: boolean };
    [CHANGE_NPUF_ENROLLMENT_SUCCESS]: Success<NPUFAnswer>;
    [CHANGE_NPUF_ENROLLMENT_FAILURE]: Failure;
    [GET_LOYALTY_GPC_REQUEST]: NoFields;
    [GET_LOYALTY_GPC_SUCCESS]: Success<GroupPointChallenge[]>;
    [GET_LOYALTY_GPC_FAILURE]: Failure;
    [GPC_OPT_IN_REQUEST]: GPCOptIn;
    [GPC_OPT_IN_SUCCESS]: Success<GPCOptInAnswer>;
    [GPC_OPT_IN_FAILURE]: Failure;
    [GET_GPC_TEAM_REQUEST]: { challengeUuid: string; teamUuid: string };
    [GET_GPC_TEAM_SUCCESS]: Success<GPCTeamAnswer>;
    [GET_GPC_TEAM_FAILURE]: Failure;
    [GET_SIXTY_DAY_QUEST_INFO_REQUEST]: NoFields;
    [GET_SIXTY_DAY_QUEST_INFO_SUCCESS]: Success<SixtyDayQuestAnswer>;
    [GET_SIXTY_DAY_QUEST_INFO_FAILURE]: Failure;
    [GPC_SHARED_INVITE_REQUEST]: { challengeUuid: string; consumerUuid: string };
    [GPC_SHARED_INVITE_SUCCESS]: Success<GPCSharedInviteAnswer>;
    [GPC_SHARED_INVITE_FAILURE]: Failure;

    [SET_LOYALTY_USER_AS_HELD_OUT]: { isHeldOut: boolean };
    [UPDATE_HUB_TUTORIAL]: Shown;
    [UPDATE_SHOW_UNLOCKED_TIER_BOTTOM_SHEET]: Shown;
    [UPDATE_SHOW_IN_APP_BROWSER_OFFER_TOAST]: Shown;
    [UPDATE_SHOW_OFFER_SHARING_TOOLTIP]: Shown;
    [UPDATE_SHOWN_GPC_SUCCESS_SCREEN]: Shown;
    [SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT]: {
      toastInfo?: LoyaltyToastInfo;
      showConfetti?: boolean;
      orderId?: OrderId;
    };
    [ENROLL_AND_ACTIVATE_OFFERS]: WithOffers;
    [GO_TO_GPC_SCREEN]: { challenge: GroupPointChallenge; screenContext?: string };
    [CLEAR_GPC_FROM_INVITE]: NoFields;
  }
}

export const getLoyaltyStatus = () => action(GET_LOYALTY_STATUS_REQUEST);

export const setLoyaltyUserAsHeldOut = (isHeldOut: boolean) =>
  action(SET_LOYALTY_USER_AS_HELD_OUT, { isHeldOut });

/** Joins or leaves the program. */
export const changeEnrollment = (optIn: boolean, screenContext = 'hub') =>
  action(CHANGE_ENROLLMENT_REQUEST, { optIn, screenContext });

export const getOffers = (enabled: boolean, screenContext = 'hub') =>
  enabled ? action(GET_OFFERS_REQUEST, { screenContext }) : action(NO_ACTION);

export const getNuvraAffiliateOffers = (enabled: boolean, screenContext = 'hub') =>
  enabled ? action(GET_NUVRA_AFFILIATE_OFFERS_REQUEST, { screenContext }) : action(NO_ACTION);

/** Claims offers. */
export const activateOffers = (offerIds: readonly number[]) =>
  action(ACTIVATE_OFFERS_REQUEST, { offerIds });

export const getGiftCards = (enabled: boolean) =>
  action(enabled ? GET_GIFT_CARDS_REQUEST : NO_ACTION);

export const updateShowHubTutorial = (show: boolean) => action(UPDATE_HUB_TUTORIAL, { show });

export const getNPUFEnrollment = () => action(GET_NPUF_ENROLLMENT_REQUEST);

export const changeNPUFEnrollment = (enrollNPUF: boolean) =>
  action(CHANGE_NPUF_ENROLLMENT_REQUEST, { enrollNPUF });

export const updateShowUnlockedTierBottomSheet = (show: boolean) =>
  action(UPDATE_SHOW_UNLOCKED_TIER_BOTTOM_SHEET, { show });

/** `showConfetti` where the order is now paid off. */
export const showLoyaltyToastOnOrderPayment = (
  toastInfo?: LoyaltyToastInfo,
  showConfetti?: boolean,
  orderId?: OrderId,
) => action(SHOW_LOYALTY_TOAST_ON_ORDER_PAYMENT, { toastInfo, showConfetti, orderId });

/** Joins the program, then claims. */
export const enrollAndActivateOffers = (offerIds: readonly number[]) =>
  action(ENROLL_AND_ACTIVATE_OFFERS, { offerIds });

export const updateShowInAppBrowserOfferToast = (show: boolean) =>
  action(UPDATE_SHOW_IN_APP_BROWSER_OFFER_TOAST, { show });

export const getLoyaltyGPC = () => action(GET_LOYALTY_GPC_REQUEST);

export const gpcOptIn = (
  challengeUuid: string,
  consumerUuid: string,
  consumerName: string,
  teamUuid?: string | null,
  isInvite?: boolean,
) => action(GPC_OPT_IN_REQUEST, { challengeUuid, consumerUuid, consumerName, teamUuid, isInvite });

export const goToGPCScreen = (challenge: GroupPointChallenge, screenContext?: string) =>
  action(GO_TO_GPC_SCREEN, { challenge, screenContext });

export const updateShownGPCSuccessScreen = (show: boolean) =>
  action(UPDATE_SHOWN_GPC_SUCCESS_SCREEN, { show });

export const updateShowOfferSharingTooltip = (show: boolean) =>
  action(UPDATE_SHOW_OFFER_SHARING_TOOLTIP, { show });

export const gpcGetTeam = (challengeUuid: string, teamUuid: string) =>
  action(GET_GPC_TEAM_REQUEST, { challengeUuid, teamUuid });

export const clearGPCFromInvite = () => action(CLEAR_GPC_FROM_INVITE);

export const getSixtyDayQuestInfo = () => action(GET_SIXTY_DAY_QUEST_INFO_REQUEST);

export const gpcSharedInvite = (challengeUuid: string, consumerUuid: string) =>
  action(GPC_SHARED_INVITE_REQUEST, { challengeUuid, consumerUuid });
