import { navigateToRouteRoutine } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { isOpen } from '#/core/navigation/presence';
import { getIsShowingIdCheckModal } from '#/core/navigation/routeState';
import { delay, put, race, select, take, until } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import { FINISH_ID_CHECK_WORKFLOW, finishIdCheckWorkflow } from './actions';
import { getCurrentWorkflow, getIsFetching, getIsPosting } from './selectors';

export const isAnyCheckScreenOpen = () =>
  getIsShowingIdCheckModal(NavigationService.mainStack()) || isOpen('idCheckVerifyAddress');

/** An answer that comes after the end opens nothing: a sign-up has gone on to its next step by then. */
export function* isCheckOver(): Saga<boolean> {
  return !(yield* select(getCurrentWorkflow)) && !isAnyCheckScreenOpen();
}

const isAtRest = (state: RootState) => !getIsPosting(state) && !getIsFetching(state);

export function* doCancelIdCheckWorkflow(): Saga {
  if (
    (yield* select(getCurrentWorkflow)) &&
    !getIsShowingIdCheckModal(NavigationService.mainStack())
  ) {
    yield* put(finishIdCheckWorkflow());
  }
}

/** An answer may set off the next call, or open a screen: its flow gets its turn first. */
function* untilCallsAreOver(): Saga {
  do {
    yield* until(isAtRest);
    yield* delay(0);
  } while (!(yield* select(isAtRest)));
}

export function* untilCheckOpens(): Saga {
  while (!isAnyCheckScreenOpen()) yield* take(navigateToRouteRoutine.TRIGGER);
}

function* untilScreensAreLeft(): Saga {
  yield* untilCheckOpens();
  do {
    while (isAnyCheckScreenOpen()) yield* take(navigateToRouteRoutine.TRIGGER);
    yield* untilCallsAreOver();
  } while (isAnyCheckScreenOpen());
}

/** The system's back button and the gestures take a screen away unasked, while a sign-up waits for the end. */
export function* finishWhenScreensAreLeft(): Saga {
  yield* race({ finished: take(FINISH_ID_CHECK_WORKFLOW), left: untilScreensAreLeft() });
  if (yield* select(getCurrentWorkflow)) yield* put(finishIdCheckWorkflow());
}
