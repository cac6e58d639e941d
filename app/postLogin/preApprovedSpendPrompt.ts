/*
 * Fetches the credit limit and shows the prompt that presents it, once per device. The stored mark
 * is checked first, then the privacy cover is lifted for as long as the fetch and the prompt last.
 * Errors are logged and reported rather than thrown, so the sign-up that called it carries on.
 */
import { Keyboard } from 'react-native';

import { amplitudeClient } from '../analytics/facade';
import { HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND } from '../constants/storageKeys';
import { POST_AUTH_NEXT, postAuthNext } from '../launch/actions';
import { resetToAppLoad } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { isUnbuilt } from '../navigation/routeTable';
import { all, call, put, take } from '../state/effects';
import type { AnyAction, Saga } from '../state/types';
import {
  hasMark,
  reportPromptFailure,
  setMark,
  showPrompt,
  withoutPrivacyCover,
} from './promptHelpers';

const CREDIT_LIMIT = 'creditLimit/GET_CREDIT_LIMIT';

function* fetchCreditLimit(): Saga<boolean> {
  yield* call(NavigationService.dispatch, resetToAppLoad());
  Keyboard.dismiss();
  // Listening comes before the request, so an immediate answer is not lost. Either outcome ends
  // the wait, and only success yields true.
  const [{ type }] = yield* all([
    take([`${CREDIT_LIMIT}_SUCCESS`, `${CREDIT_LIMIT}_FAILURE`]),
    put({ type: `${CREDIT_LIMIT}_REQUEST` }),
  ]);
  return type === `${CREDIT_LIMIT}_SUCCESS`;
}

function* showAmount(): Saga {
  if (!(yield* fetchCreditLimit())) {
    // No amount, no prompt: the flow moves on and the mark stays unset, so a later run can try
    // again.
    yield* put(postAuthNext());
    return;
  }
  amplitudeClient.logEvent('Preapproved spend - Prompt - Displayed');
  yield* showPrompt('preApprovedSpendPrompt', [POST_AUTH_NEXT]);
  // Set only after the consumer has left the prompt; one cut off while on screen is not counted as
  // seen.
  yield* call(setMark, HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND);
}

/** Tells a new consumer how much there is to spend. */
export function* promptPreApprovedSpendScreen(): Saga {
  try {
    if (isUnbuilt('preApprovedSpendPrompt')) return;
    if (yield* hasMark(HAS_BEEN_PROMPTED_FOR_PRE_APPROVAL_SPEND)) return;
    yield* withoutPrivacyCover(showAmount);
  } catch (error) {
    amplitudeClient.logEventWithProps('Preapproved spend - Prompt - Failed', {
      error: (error as Partial<Error>)?.message,
    });
    yield* reportPromptFailure('PREAPPROVED SPEND PROMPT', error);
  }
}
