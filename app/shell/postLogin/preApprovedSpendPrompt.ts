import { Keyboard } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND } from '#/core/constants/storageKeys';
import { resetToAppLoad } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { ask, call, put } from '#/core/state/effects';
import type { Saga } from '#/core/state/types';
import {
  GET_CREDIT_LIMIT_FAILURE,
  GET_CREDIT_LIMIT_REQUEST,
  GET_CREDIT_LIMIT_SUCCESS,
} from '#/features/account/creditLimit/actions';
import { POST_AUTH_NEXT, postAuthNext } from '#/features/comingIn/launch/actions';
import {
  hasMark,
  reportPromptFailure,
  setMark,
  showPrompt,
  withoutPrivacyCover,
} from './promptHelpers';

function* fetchCreditLimit(): Saga<boolean> {
  yield* call(NavigationService.dispatch, resetToAppLoad());
  Keyboard.dismiss();
  const { type } = yield* ask({ type: GET_CREDIT_LIMIT_REQUEST }, [
    GET_CREDIT_LIMIT_SUCCESS,
    GET_CREDIT_LIMIT_FAILURE,
  ]);
  return type === GET_CREDIT_LIMIT_SUCCESS;
}

function* showAmount(): Saga {
  if (!(yield* fetchCreditLimit())) {
    yield* put(postAuthNext());
    return;
  }
  amplitudeClient.logEvent('Preapproved spend - Prompt - Displayed');
  yield* showPrompt('preApprovedSpendPrompt', [POST_AUTH_NEXT]);
  yield* call(setMark, HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND);
}

/** Tells a new consumer how much there is to spend. */
export function* promptPreApprovedSpendScreen(): Saga {
  try {
    if (yield* hasMark(HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND)) return;
    yield* withoutPrivacyCover(showAmount);
  } catch (error) {
    amplitudeClient.logEventWithProps('Preapproved spend - Prompt - Failed', {
      error: (error as Partial<Error>)?.message,
    });
    yield* reportPromptFailure('PREAPPROVED SPEND PROMPT', error);
  }
}
