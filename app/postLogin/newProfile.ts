/*
 * Takes a consumer from the submitted profile form to the regular login sequence. The profile is
 * created first, then come the identity check and the privacy prompt, and then either the
 * redesigned steps or a single card prompt. Each stage is waited for, so the screens appear one at
 * a time. Only at the end is the login flow requested and the navigation reset to launch.
 */
import { COMPLETE_CARD_ADD_SUCCESS } from '../cards/actions';
import type { CREATE_PROFILE_REQUEST } from '../consumer/actions';
import { createProfile } from '../consumer/profile/createProfile';
import {
  getCreditLimitLoadingTimeout,
  getRegistrationRedesignV1SkipPayment,
} from '../featureFlags/fieldSelectors';
import {
  getCreditCheckAgreementEnabled,
  getRegistrationRedesignV1Enabled,
} from '../featureFlags/selectors';
import { FINISH_ID_CHECK_WORKFLOW, startIdCheckWorkflow } from '../idCheck/actions';
import { getIsIdNotRequired, getIsIdVerified } from '../idCheck/selectors';
import { POST_AUTH_NEXT, postAuthFlow } from '../launch/actions';
import { resetToLaunch } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import type { Action } from '../state/actions';
import { all, call, delay, put, select, take } from '../state/effects';
import type { RootState, Saga } from '../state/types';
import { promptPreApprovedSpendScreen } from './preApprovedSpendPrompt';
import { promptPrivacy } from './privacyPrompt';
import { showPrompt } from './promptHelpers';
import { promptForPush } from './pushPrompts';
import { promptQuickLoginOptions } from './quickLoginPrompts';

function* checkIdentity(): Saga {
  // The take is listed first so that it is already listening when the workflow starts; a workflow
  // that finishes at once would otherwise be missed.
  yield* all([take(FINISH_ID_CHECK_WORKFLOW), put(startIdCheckWorkflow('POST_REGISTER'))]);
}

const mayBeToldTheAmount = (state: RootState) =>
  getIsIdVerified(state) || getIsIdNotRequired(state);

/**
 * Ends on an added card or on POST_AUTH_NEXT, so the consumer can go on without a card.
 */
function* askForCard(screen: 'registerAddCard' | 'registerAddCardV2'): Saga {
  yield* showPrompt(screen, [COMPLETE_CARD_ADD_SUCCESS, POST_AUTH_NEXT]);
}

/**
 * Holds the loading screen for the full timeout; no result cuts it short. A timeout of 3000 shows
 * it for three seconds, while zero or less skips the screen as well as the wait.
 */
function* waitForCreditCheck(): Saga {
  const timeout = yield* select(getCreditLimitLoadingTimeout);
  if (timeout <= 0) return;
  NavigationService.navigate('launch', { screen: 'creditLoading' });
  yield* delay(timeout);
}

function* runRedesignedSteps(hasCreditCheck: boolean): Saga {
  if (!(yield* select(getRegistrationRedesignV1SkipPayment))) {
    yield* askForCard('registerAddCardV2');
  }
  yield* call(promptForPush);
  yield* call(promptQuickLoginOptions);
  // A consumer whose identity is neither verified nor exempt skips both the credit wait and the
  // amount, but has had the push and quick login prompts by then.
  if (!(yield* select(mayBeToldTheAmount))) return;
  if (hasCreditCheck) yield* waitForCreditCheck();
  yield* call(promptPreApprovedSpendScreen);
}

/** The end of a sign-up: the profile, what follows it once, and then the sequence of every login. */
export function* doConsumerProfileCreate({ address }: Action<typeof CREATE_PROFILE_REQUEST>): Saga {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  const hasCreditCheck = yield* select(getCreditCheckAgreementEnabled);
  // Without a created profile nothing further runs: no prompts and no login flow.
  if (!(yield* call(createProfile, address, { isRedesigned, hasCreditCheck }))) return;
  yield* checkIdentity();
  yield* promptPrivacy(true);
  yield* isRedesigned ? runRedesignedSteps(hasCreditCheck) : askForCard('registerAddCard');
  yield* put(postAuthFlow());
  NavigationService.dispatch(resetToLaunch());
}
