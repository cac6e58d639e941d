/*
 * Answers the action that asks for help by opening either the app's own screens or those of the
 * Zendesk client. The root saga passes each action to doShowHelpCenter, which chooses the way by
 * the redesign flag and hands the action on unchanged. Only the service path catches its errors
 * and reports them as an action.
 */
import { recordError } from '../../platform/crashLog';
import { getVersion } from '../../platform/deviceInfo';
import { amplitudeClient } from '../analytics/facade';
import { getIsAuthenticated } from '../auth/selectors';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../constants/locales';
import { getCountryCode } from '../consumer/selectors';
import {
  getZendeskArticleRedesignEnabled,
  getZendeskRedesignEnabled,
} from '../featureFlags/selectors';
import { NavigationService } from '../navigation/NavigationService';
import { getCurrentLocale } from '../requests/context';
import type { Action } from '../state/actions';
import { call, put, select, takeLatest } from '../state/effects';
import type { Saga } from '../state/types';
import { ZENDESK_SHOW_HELP_CENTER, ZENDESK_SHOW_HELP_CENTER_ERROR } from './actions';
import { zendeskClient } from './zendeskClient';

type Wish = Action<typeof ZENDESK_SHOW_HELP_CENTER>;

/**
 * Without an article the help centre opens at the first of groupIds, if there is one; further ids
 * are ignored. An article needs a second flag for its own screen, and the client shows it when
 * that flag is off.
 */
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
    const country = yield* select(getCountryCode);
    const isSignedIn = yield* select(getIsAuthenticated);
    // Undefined or null is a failure here and does not pass for signed out. The error goes to the
    // catch below, so nothing is opened.
    if (typeof isSignedIn !== 'boolean') {
      throw new Error(`doShowHelpCenter failed because isAuthenticated is ${String(isSignedIn)}`);
    }
    // The country's default language serves only when the current locale is null or undefined.
    const locale = getCurrentLocale() ?? DEFAULT_LANGUAGE_BY_COUNTRY_CODE[country];
    zendeskClient.showHelpCenter({
      isSignedIn,
      sectionIds: groupIds,
      articleId,
      labels: [getVersion(), locale, country],
    });
    amplitudeClient.logEventWithProps('Zendesk - Show help center - Success', {
      zendeskRedesignEnabled: false,
      articleId,
    });
  } catch (error) {
    amplitudeClient.logEventWithProps('Zendesk - Show help center - Failed', { error });
    recordError(error);
    // The error is not thrown again, so it does not reach the watcher; the rest of the app learns
    // of it through this action.
    yield* put({ type: ZENDESK_SHOW_HELP_CENTER_ERROR, error });
  }
}

export function* doShowHelpCenter(wish: Wish): Saga {
  const isRedesigned = yield* select(getZendeskRedesignEnabled);
  yield* call(isRedesigned ? openOwnScreen : openServiceScreen, wish);
}

/**
 * A new action cancels a handler that is still running, so the latest wish wins.
 */
export function* zendeskRoot(): Saga {
  yield* takeLatest(ZENDESK_SHOW_HELP_CENTER, doShowHelpCenter);
}
