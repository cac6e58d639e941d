import { amplitudeClient } from '#/core/analytics/facade';
import { settings } from '#/core/config/settings';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '#/core/constants/locales';
import {
  getZendeskArticleRedesignEnabled,
  getZendeskRedesignEnabled,
} from '#/core/featureFlags/selectors';
import { NavigationService } from '#/core/navigation/NavigationService';
import { apiEndpoints } from '#/core/requests/apiEndpoints';
import { getCurrentLocale } from '#/core/requests/context';
import { request } from '#/core/requests/request';
import type { Action } from '#/core/state/actions';
import { call, put, select, takeLatest, takeLeading } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getIsAuthenticated } from '#/features/comingIn/auth/selectors';
import { getVersion } from '#/platform/device/deviceInfo';
import { recordError } from '#/platform/measuring/crashLog';
import {
  GET_ORDER_OPEN_TICKETS_FAILURE,
  GET_ORDER_OPEN_TICKETS_SUCCESS,
  SHOW_OPEN_OR_NEW_TICKET,
  showNewTicket,
  showTicket,
  ZENDESK_SHOW_HELP_CENTER,
  ZENDESK_SHOW_HELP_CENTER_ERROR,
  ZENDESK_SHOW_NEW_TICKET,
  ZENDESK_SHOW_NEW_TICKET_ERROR,
  ZENDESK_SHOW_TICKET,
  ZENDESK_SHOW_TICKET_ERROR,
} from './actions';
import { zendeskClient } from './zendeskClient';

type Wish = Action<typeof ZENDESK_SHOW_HELP_CENTER>;

function* requireSignInState(flow: string): Saga<boolean> {
  const isSignedIn = yield* select(getIsAuthenticated);
  if (typeof isSignedIn === 'boolean') return isSignedIn;
  throw new Error(`${flow} failed because isAuthenticated is ${String(isSignedIn)}`);
}

function* getLabels(): Saga<string[]> {
  const country = yield* select(getCountryCode);
  return [getVersion(), getCurrentLocale() ?? DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country], country];
}

function* openOwnScreen({ articleId, groupIds }: Wish): Saga {
  const hasArticleScreen = yield* select(getZendeskArticleRedesignEnabled);
  if (!articleId) {
    NavigationService.navigate('zendeskHelpCenter', { initSectionId: groupIds?.[0] });
  } else if (hasArticleScreen) {
    NavigationService.navigate('zendeskHelpArticle', { id: articleId });
  } else {
    zendeskClient.showSingleArticle(articleId);
  }
}

function* openServiceScreen({ articleId, groupIds }: Wish): Saga {
  try {
    const isSignedIn = yield* requireSignInState('doShowHelpCenter');
    zendeskClient.showHelpCenter({
      isSignedIn,
      sectionIds: groupIds,
      articleId,
      labels: yield* getLabels(),
    });
    amplitudeClient.logEventWithProps('Zendesk - Show help center - Success', {
      zendeskRedesignEnabled: false,
      articleId,
    });
  } catch (error) {
    amplitudeClient.logEventWithProps('Zendesk - Show help center - Failed', { error });
    recordError(error);
    yield* put({ type: ZENDESK_SHOW_HELP_CENTER_ERROR, error });
  }
}

function* doShowHelpCenter(wish: Wish): Saga {
  const isRedesigned = yield* select(getZendeskRedesignEnabled);
  yield* call(isRedesigned ? openOwnScreen : openServiceScreen, wish);
}

function* doShowNewTicket({ id }: Action<typeof ZENDESK_SHOW_NEW_TICKET>): Saga {
  try {
    yield* requireSignInState('doShowNewTicket');
    zendeskClient.showNewTicket(yield* getLabels(), { [settings.zendeskOrderNumberFieldId]: id });
  } catch (error) {
    recordError(error);
    yield* put({ type: ZENDESK_SHOW_NEW_TICKET_ERROR, error });
  }
}

function* doShowTicket({ id }: Action<typeof ZENDESK_SHOW_TICKET>): Saga {
  try {
    yield* requireSignInState('doShowTicket');
    zendeskClient.showTicket(id);
  } catch (error) {
    recordError(error);
    yield* put({ type: ZENDESK_SHOW_TICKET_ERROR, error });
  }
}

function* doShowOpenOrNewTicket({ orderId }: Action<typeof SHOW_OPEN_OR_NEW_TICKET>): Saga {
  const outcome = yield* request({
    apiFunction: apiEndpoints.doGetOrderOpenTickets,
    apiArgumentsArray: [orderId],
    successType: GET_ORDER_OPEN_TICKETS_SUCCESS,
    failureType: GET_ORDER_OPEN_TICKETS_FAILURE,
  });
  const open = outcome.type === GET_ORDER_OPEN_TICKETS_SUCCESS && outcome.data?.tickets?.[0];
  yield* put(open ? showTicket(String(open.ticketId)) : showNewTicket(String(orderId)));
}

export function* zendeskRoot(): Saga {
  yield* takeLatest(ZENDESK_SHOW_HELP_CENTER, doShowHelpCenter);
  yield* takeLatest(ZENDESK_SHOW_NEW_TICKET, doShowNewTicket);
  yield* takeLatest(ZENDESK_SHOW_TICKET, doShowTicket);
  yield* takeLeading(SHOW_OPEN_OR_NEW_TICKET, doShowOpenOrNewTicket);
}
