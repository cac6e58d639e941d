import { all, call, put, select, takeLatest } from 'redux-saga/effects';

import { recordError } from '../../platform/crashLog';
import { getVersion } from '../../platform/deviceInfo';
import { amplitudeClient } from '../analytics/facade';
import { getIsAuthenticated } from '../auth/selectors';
import { DEFAULT_LANGUAGE_BY_COUNTRY_CODE } from '../constants/locales';
import type { CountryCode } from '../constants/regions';
import { getCountryCode } from '../consumer/selectors';
import {
  getZendeskArticleRedesignEnabled,
  getZendeskRedesignEnabled,
} from '../featureFlags/selectors';
import { NavigationService } from '../navigation/NavigationService';
import { getCurrentLocale } from '../requests/context';
import { guard } from '../state/sagaHelpers';
import type { AnyAction, Saga } from '../state/types';
import { ZENDESK_SHOW_HELP_CENTER } from './actions';
import { zendeskClient } from './zendeskClient';

export const ZENDESK_SHOW_HELP_CENTER_ERROR = 'ZENDESK_SHOW_HELP_CENTER_ERROR';

interface Wish {
  articleId?: string;
  groupIds?: string[];
}

function* openOwnScreen({ articleId, groupIds }: Wish): Saga {
  const hasArticleScreen: boolean = yield select(getZendeskArticleRedesignEnabled);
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
    const country: CountryCode = yield select(getCountryCode);
    const isSignedIn: boolean | null = yield select(getIsAuthenticated);
    if (isSignedIn === null || isSignedIn === undefined) {
      throw new Error(`doShowHelpCenter failed because isAuthenticated is ${isSignedIn}`);
    }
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
    yield put({ type: ZENDESK_SHOW_HELP_CENTER_ERROR, error });
  }
}

export function* doShowHelpCenter(wish: AnyAction & Wish): Saga {
  const isRedesigned: boolean = yield select(getZendeskRedesignEnabled);
  yield call(isRedesigned ? openOwnScreen : openServiceScreen, wish);
}

export function* zendeskRoot(): Saga {
  yield all([takeLatest(ZENDESK_SHOW_HELP_CENTER, guard(doShowHelpCenter))]);
}
