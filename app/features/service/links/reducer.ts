import type { AppAction } from '#/core/state/actions';
import {
  NO_STORED_CREDENTIAL,
  SIGN_OUT_REQUEST,
  SIGN_OUT_STARTED,
} from '#/features/comingIn/auth/actions';
import { POST_AUTH_FINISHED, POST_AUTH_FLOW } from '#/features/comingIn/launch/actions';

interface LinksState {
  /** A token says too little: there is one during the prompts after a login, and until a sign-out is over. */
  consumerIs: 'outside' | 'inside' | 'leaving';
}

const initialState: LinksState = { consumerIs: 'outside' };

export const links = (
  state: LinksState | undefined = initialState,
  action: AppAction,
): LinksState => {
  switch (action.type) {
    case POST_AUTH_FINISHED:
      return { consumerIs: 'inside' };
    case SIGN_OUT_REQUEST:
    case SIGN_OUT_STARTED:
      return state.consumerIs === 'inside' ? { consumerIs: 'leaving' } : state;
    case POST_AUTH_FLOW:
    case NO_STORED_CREDENTIAL:
      return initialState;
    default:
      return state;
  }
};
