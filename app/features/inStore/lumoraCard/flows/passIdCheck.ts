import { navigateToShop } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { put, race, select, take } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import {
  FINISH_ID_CHECK_WORKFLOW,
  startIdCheckWorkflow,
} from '#/features/comingIn/idCheck/actions';
import { untilCheckOpens } from '#/features/comingIn/idCheck/leavingSagas';
import {
  getCurrentWorkflow,
  getHasIdCheck,
  getIdStatusType,
  getShouldShowIdCheck,
} from '#/features/comingIn/idCheck/selectors';
import { getIsLumoraCardAdded } from '../selectors';
import { showTryAgainError } from './createCard';

/** Also while the back-end hasn't told who has passed. Whose card is in the wallet doesn't wait for that. */
const getIsCheckDue = (state: RootState) =>
  getShouldShowIdCheck(state) ||
  (getIdStatusType(state) === null && getHasIdCheck(state) && !getIsLumoraCardAdded(state));

/** Waits for the end of the check that is under way. Tells whether the consumer has seen any of it. */
function* waitForCheck(): Saga<boolean> {
  const { unseen } = yield* race({
    unseen: take(FINISH_ID_CHECK_WORKFLOW),
    seen: untilCheckOpens(),
  });
  if (!unseen) yield* take(FINISH_ID_CHECK_WORKFLOW);
  return !unseen;
}

/** Tells whether this load of the tab goes on to the card. */
export function* passIdCheck(hasLeft: () => boolean): Saga<boolean> {
  if (!(yield* select(getIsCheckDue))) return !hasLeft();

  // That of the log-in, or of an earlier load: a second one beside it would use up the tries.
  const isUnderWay = (yield* select(getCurrentWorkflow)) !== null;
  let wasSeen = isUnderWay && (yield* waitForCheck());

  // A log-in asks three times only, the tab always.
  if (!wasSeen && !hasLeft() && (yield* select(getIsCheckDue))) {
    yield* put(startIdCheckWorkflow('PRE_ADD_CARD_TO_WALLET'));
    wasSeen = yield* waitForCheck();
  }
  if (hasLeft()) return false;

  // Who comes back from the check's pages brings the tab a new load: that one goes on.
  if (!(yield* select(getIsCheckDue))) return !wasSeen;
  // It would only ask again.
  if (wasSeen) NavigationService.dispatch(navigateToShop());
  else yield* showTryAgainError();
  return false;
}
