import {
  getCreditLimitLoadingTimeout,
  getRegistrationRedesignV1SkipPayment,
} from '#/core/featureFlags/fieldSelectors';
import {
  getCreditCheckAgreementEnabled,
  getRegistrationRedesignV1Enabled,
} from '#/core/featureFlags/selectors';
import { resetToLaunch } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { Action } from '#/core/state/actions';
import { all, call, delay, put, select, take } from '#/core/state/effects';
import type { RootState, Saga } from '#/core/state/types';
import type { CREATE_PROFILE_REQUEST } from '#/features/account/consumer/actions';
import { createProfile } from '#/features/account/consumer/profile/createProfile';
import {
  FINISH_ID_CHECK_WORKFLOW,
  startIdCheckWorkflow,
} from '#/features/comingIn/idCheck/actions';
import { getIsIdNotRequired, getIsIdVerified } from '#/features/comingIn/idCheck/selectors';
import { POST_AUTH_NEXT, postAuthFlow } from '#/features/comingIn/launch/actions';
import { promptPrivacy } from '#/features/comingIn/onboarding/privacyPrompt';
import { COMPLETE_CARD_ADD_SUCCESS } from '#/features/paying/cards/actions';
import { promptPreApprovedSpendScreen } from './preApprovedSpendPrompt';
import { showPrompt } from './promptHelpers';
import { promptForPush } from './pushPrompts';
import { promptQuickLoginOptions } from './quickLoginPrompts';

function* checkIdentity(): Saga {
  yield* all([take(FINISH_ID_CHECK_WORKFLOW), put(startIdCheckWorkflow('POST_REGISTER'))]);
}

const mayBeToldTheAmount = (state: RootState) =>
  getIsIdVerified(state) || getIsIdNotRequired(state);

function* askForCard(screen: 'registerAddCard' | 'registerAddCardV2'): Saga {
  yield* showPrompt(screen, [COMPLETE_CARD_ADD_SUCCESS, POST_AUTH_NEXT]);
}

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
  if (!(yield* select(mayBeToldTheAmount))) return;
  if (hasCreditCheck) yield* waitForCreditCheck();
  yield* call(promptPreApprovedSpendScreen);
}

/** The end of a sign-up: the profile, what follows it once, and then the sequence of every login. */
export function* doConsumerProfileCreate({ address }: Action<typeof CREATE_PROFILE_REQUEST>): Saga {
  const isRedesigned = yield* select(getRegistrationRedesignV1Enabled);
  const hasCreditCheck = yield* select(getCreditCheckAgreementEnabled);
  if (!(yield* call(createProfile, address, { isRedesigned, hasCreditCheck }))) return;
  yield* checkIdentity();
  yield* promptPrivacy(true);
  yield* isRedesigned ? runRedesignedSteps(hasCreditCheck) : askForCard('registerAddCard');
  // Before the sequence opens its loading screen, or who has just signed up would see "Log In".
  NavigationService.dispatch(resetToLaunch());
  yield* put(postAuthFlow());
}
