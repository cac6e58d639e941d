import { makeGetActionError } from '#/core/errors/errorMessages';
import { recordsOf } from '#/core/helpers/foreignValues';
import type { AppAction } from '#/core/state/actions';
import * as types from './actions';
import {
  giftCardsFromResponse,
  joinedFromResponse,
  offersFromResponse,
  sharedInviteFromResponse,
  statusFromResponse,
} from './fromResponse';
import type { LoyaltyState } from './types';

const NO_ERROR = { errorMessage: null, errorKey: null };
const AT_REST = { ...NO_ERROR, isFetching: false };
const FETCHING = { ...NO_ERROR, isFetching: true };

const initialState: LoyaltyState = {
  isHeldOut: true,
  showHubTutorial: false,
  showTierUnlockedBottomSheet: false,
  showInAppBrowserOfferToast: false,
  showOfferSharingTooltip: false,
  offers: {
    ...AT_REST,
    hasDoneFirstFetch: false,
    offers: [],
    availableOffersCurrentCycle: 0,
    availableOffersCount: 0,
  },
  nuvraAffiliateOffers: { ...AT_REST, affiliateOffers: { data: [], included: [] } },
  offerInfo: { pointsPerOffer: 0 },
  status: {
    ...AT_REST,
    isEnrolled: false,
    isLocked: false,
    currentTier: '',
    eligibleForGiftCard: false,
    statusExpirationDate: '',
    isHeldoutFromChallenges: true,
    isHeldoutFrom60DaysQuest: true,
    giftCardTieringEnabled: false,
    hasDoneFirstFetch: false,
    hasBeenOneYearSinceFirstOrder: false,
    statusCreationDate: '',
    isHeldoutFromGroupPointChallenges: true,
  },
  cycleProgress: {
    startDate: '',
    endDate: '',
    pointsToNextTier: null,
    pointsToKeepCurrTier: null,
    pointsToNextOffer: 0,
    nextTier: '',
    currentPoints: 0,
    earnedTier: '',
    numOfLatePayments: 0,
    maximumLatePayments: 0,
    bonusPoints: [],
    totalBonusPoints: 0,
  },
  changePaymentDate: null,
  tiers: [],
  giftCards: { ...AT_REST, giftCards: [] },
  NPUFEnrollment: { isFetching: false, error: true },
  groupPointChallenges: {
    ...AT_REST,
    data: [],
    challengeFromInvite: null,
    isFetchingSharedInvite: false,
  },
  sixtyDayQuest: { ...NO_ERROR, questStartDate: null, questLastEntryDate: null },
};

const getActionError = makeGetActionError('loyaltyV2.reducer');

type Part =
  | 'status'
  | 'offers'
  | 'nuvraAffiliateOffers'
  | 'giftCards'
  | 'groupPointChallenges'
  | 'NPUFEnrollment'
  | 'sixtyDayQuest';

const within = <Name extends Part>(
  state: LoyaltyState,
  part: Name,
  changes: Partial<LoyaltyState[Name]>,
): LoyaltyState => ({ ...state, [part]: { ...state[part], ...changes } });

export const loyaltyReducer = (
  state: LoyaltyState | undefined = initialState,
  action: AppAction,
): LoyaltyState => {
  switch (action.type) {
    case types.SET_LOYALTY_USER_AS_HELD_OUT:
      return { ...state, isHeldOut: action.isHeldOut };
    case types.UPDATE_HUB_TUTORIAL:
      return { ...state, showHubTutorial: action.show };
    case types.UPDATE_SHOW_UNLOCKED_TIER_BOTTOM_SHEET:
      return { ...state, showTierUnlockedBottomSheet: action.show };
    case types.UPDATE_SHOW_IN_APP_BROWSER_OFFER_TOAST:
      return { ...state, showInAppBrowserOfferToast: action.show };
    case types.UPDATE_SHOW_OFFER_SHARING_TOOLTIP:
      return { ...state, showOfferSharingTooltip: action.show };

    case types.GET_LOYALTY_STATUS_REQUEST:
    case types.CHANGE_ENROLLMENT_REQUEST:
    case types.ENROLL_AND_ACTIVATE_OFFERS:
      return within(state, 'status', FETCHING);
    case types.GET_LOYALTY_STATUS_SUCCESS:
      return { ...state, ...statusFromResponse(state.status, action.data), isHeldOut: false };
    case types.CHANGE_ENROLLMENT_SUCCESS:
      return within(state, 'status', {
        isFetching: false,
        isEnrolled: action.data?.isEnrolled ?? false,
      });
    case types.GET_LOYALTY_STATUS_FAILURE:
    case types.CHANGE_ENROLLMENT_FAILURE:
      return within(state, 'status', { isFetching: false, ...getActionError(action) });

    case types.GET_OFFERS_REQUEST:
    case types.ACTIVATE_OFFERS_REQUEST:
      return within(state, 'offers', FETCHING);
    case types.ACTIVATE_OFFERS_SUCCESS:
      if (!action.data?.offers) return within(state, 'offers', AT_REST);
      return { ...state, offers: { ...AT_REST, ...offersFromResponse(action.data) } };
    case types.GET_OFFERS_SUCCESS:
      return { ...state, offers: { ...AT_REST, ...offersFromResponse(action.data) } };
    case types.GET_OFFERS_FAILURE:
    case types.ACTIVATE_OFFERS_FAILURE:
      return within(state, 'offers', { isFetching: false, ...getActionError(action) });

    case types.GET_NUVRA_AFFILIATE_OFFERS_REQUEST:
      return within(state, 'nuvraAffiliateOffers', FETCHING);
    case types.GET_NUVRA_AFFILIATE_OFFERS_SUCCESS:
      return within(state, 'nuvraAffiliateOffers', { ...AT_REST, affiliateOffers: action.data });
    case types.GET_NUVRA_AFFILIATE_OFFERS_FAILURE:
      return within(state, 'nuvraAffiliateOffers', {
        isFetching: false,
        ...getActionError(action),
      });

    case types.GET_GIFT_CARDS_REQUEST:
      return within(state, 'giftCards', FETCHING);
    case types.GET_GIFT_CARDS_SUCCESS:
      return {
        ...state,
        giftCards: { ...AT_REST, giftCards: giftCardsFromResponse(action.data) },
      };
    case types.GET_GIFT_CARDS_FAILURE:
      return within(state, 'giftCards', { isFetching: false, ...getActionError(action) });

    case types.GET_NPUF_ENROLLMENT_REQUEST:
      return within(state, 'NPUFEnrollment', { isFetching: true });
    case types.GET_NPUF_ENROLLMENT_SUCCESS:
    case types.CHANGE_NPUF_ENROLLMENT_SUCCESS:
      return {
        ...state,
        NPUFEnrollment: {
          isFetching: false,
          isEnrolled: action.data?.npufEnrollment ?? false,
          error: false,
        },
      };
    case types.GET_NPUF_ENROLLMENT_FAILURE:
      return within(state, 'NPUFEnrollment', { isFetching: false, error: true });
    // The switch moves at once, and back if the change fails.
    case types.CHANGE_NPUF_ENROLLMENT_REQUEST:
    case types.CHANGE_NPUF_ENROLLMENT_FAILURE:
      return within(state, 'NPUFEnrollment', {
        isFetching: action.type === types.CHANGE_NPUF_ENROLLMENT_REQUEST,
        isEnrolled: !state.NPUFEnrollment.isEnrolled,
      });

    case types.GET_LOYALTY_GPC_REQUEST:
    case types.GPC_OPT_IN_REQUEST:
    case types.GET_GPC_TEAM_REQUEST:
      return within(state, 'groupPointChallenges', FETCHING);
    case types.GET_LOYALTY_GPC_SUCCESS:
      return within(state, 'groupPointChallenges', { ...AT_REST, data: recordsOf(action.data) });
    case types.GPC_OPT_IN_SUCCESS:
      return {
        ...state,
        groupPointChallenges: {
          ...initialState.groupPointChallenges,
          data: joinedFromResponse(state.groupPointChallenges, action.data),
        },
      };
    case types.GET_GPC_TEAM_SUCCESS:
      return {
        ...state,
        groupPointChallenges: {
          ...initialState.groupPointChallenges,
          challengeFromInvite: action.data?.groupPointChallenge ?? null,
        },
      };
    case types.GET_LOYALTY_GPC_FAILURE:
    case types.GPC_OPT_IN_FAILURE:
    case types.GET_GPC_TEAM_FAILURE:
      return within(state, 'groupPointChallenges', {
        isFetching: false,
        ...getActionError(action),
      });
    case types.CLEAR_GPC_FROM_INVITE:
      return within(state, 'groupPointChallenges', { challengeFromInvite: null });
    case types.GPC_SHARED_INVITE_REQUEST:
      return within(state, 'groupPointChallenges', { ...NO_ERROR, isFetchingSharedInvite: true });
    case types.GPC_SHARED_INVITE_SUCCESS:
      return {
        ...state,
        groupPointChallenges: {
          ...initialState.groupPointChallenges,
          data: sharedInviteFromResponse(state.groupPointChallenges.data, action.data),
        },
      };
    case types.GPC_SHARED_INVITE_FAILURE:
      return within(state, 'groupPointChallenges', {
        isFetchingSharedInvite: false,
        ...getActionError(action),
      });

    case types.GET_SIXTY_DAY_QUEST_INFO_REQUEST:
      return within(state, 'sixtyDayQuest', NO_ERROR);
    case types.GET_SIXTY_DAY_QUEST_INFO_SUCCESS:
      return {
        ...state,
        sixtyDayQuest: {
          ...NO_ERROR,
          questStartDate: action.data?.questStartDate ?? '',
          questLastEntryDate: action.data?.questLastEntryDate ?? '',
        },
      };
    case types.GET_SIXTY_DAY_QUEST_INFO_FAILURE:
      return within(state, 'sixtyDayQuest', getActionError(action));
    default:
      return state;
  }
};
