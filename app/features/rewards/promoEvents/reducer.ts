/*
 * Keeps the promo events, their categories, the latest assigned promotion and the tooltip's flag.
 * Each listing replaces the list of ids but adds to the maps of items and categories. The
 * promotion and its tooltip change through separate actions, so one can be kept while the other is
 * hidden.
 */
import { getErrorCodeFromAction } from '#/core/errors/errorMessages';
import { keyById } from '#/core/helpers/byId';
import { t } from '#/core/i18n/I18n';
import type { AppAction } from '#/core/state/actions';
import { reducerOf } from '#/core/state/reducerOf';
import {
  mapShapedCategoryToCategory,
  structureItemCategoryType,
} from '#/features/shopping/stores/categories/shapeCategory';
import * as actions from './actions';
import type { AssignedPromotion, PromoEventsAnswer, PromoEventsState } from './types';

/**
 * isFetching is true before any request, so the time before the first listing already counts as
 * loading.
 */
const initialState: PromoEventsState = {
  fetchedIds: [],
  hasDoneFirstFetch: false,
  items: {},
  categories: {},
  isFetching: true,
  latestAssignedPromotion: null,
  showPromoTooltip: false,
};

/**
 * Shared by success and failure: a failed first listing counts as done too.
 */
const ENDED = { isFetching: false, hasDoneFirstFetch: true };

/**
 * The included records can be of several types, and only the categories are kept. A missing list
 * counts as empty.
 */
const shapeCategories = ({ included = [] }: PromoEventsAnswer) =>
  included
    .filter(({ type }) => type === 'categories')
    .map(category => mapShapedCategoryToCategory(structureItemCategoryType(category)));

/**
 * Turns {} into null, so that readers need to test for null only.
 */
const unlessEmpty = (promotion?: AssignedPromotion | null) =>
  promotion && Object.keys(promotion).length > 0 ? promotion : null;

/**
 * Returns just the fields that change, or undefined when the action concerns none of them.
 */
const reduce = (
  state: PromoEventsState,
  action: AppAction,
): Partial<PromoEventsState> | undefined => {
  switch (action.type) {
    case actions.LIST_PROMO_EVENTS_REQUEST:
      return { isFetching: true };
    case actions.LIST_PROMO_EVENTS_SUCCESS:
      // After listings of 1, 2 and then 2, 3 the ids are 2, 3, while the items still hold 1. Items
      // and categories need separate maps, because their ids can coincide.
      return {
        ...ENDED,
        fetchedIds: action.data.data.map(({ id }) => id),
        items: { ...state.items, ...keyById(action.data.data) },
        categories: { ...state.categories, ...keyById(shapeCategories(action.data)) },
      };
    // Leaves the ids and items alone, so events from an earlier listing remain.
    case actions.LIST_PROMO_EVENTS_FAILURE:
      return {
        ...ENDED,
        errorKey: getErrorCodeFromAction(action),
        errorMessage: t('errors.default2'),
      };
    case actions.CHECK_ACTIVE_PROMOTIONS_SUCCESS:
      return { latestAssignedPromotion: unlessEmpty(action.data.latestAssignedPromotion) };
    case actions.SHOW_PROMO_TOOLTIP:
      return { showPromoTooltip: true };
    case actions.HIDE_PROMO_TOOLTIP:
      return { showPromoTooltip: false };
    default:
      return undefined;
  }
};

export const promoEvents = reducerOf(initialState, reduce);
