import type { AnyAction } from '../types';

export const PENDING_STATE = 'PENDING';

/** Base name of an action family to the stage it is in: PENDING, or the word that ended it. */
export type LoadingState = Record<string, string>;

const IGNORED = /(AUTHENTICATED_REQUEST|COUNTRY_SPECIFIC_REQUEST)$/;
const END = /^(.*)[_/](SUCCESS|FAILURE|PAUSED|COMPLETED|CANCELLED)$/;
const START = /(^INITIATE_|^CONTINUE_|[_/]REQUEST$)/;

/** "LIST_CARDS_REQUEST" and "INITIATE_LIST_CARDS" are both tracked as "LIST_CARDS". */
export const getActionNameFromRequestAction = (type: string): string => {
  const [before = '', form, after = '', ...more] = type.split(START);
  if (more.length > 0) {
    // oxlint-disable-next-line no-console -- tells the developer who named the action
    console.warn(
      `NOTE: The loading state for action ${type} can't be tracked as it uses an unexpected pattern.\n` +
        'Give it a name that starts with INITIATE_ or CONTINUE_ or ends with _REQUEST, but not a combo of those',
    );
  }
  if (!form) return '';
  return form.endsWith('REQUEST') ? before : after;
};

const initialState: LoadingState = {};

export const loading = (
  state: LoadingState | undefined = initialState,
  { type }: AnyAction,
): LoadingState => {
  if (IGNORED.test(type)) return state;
  const end = END.exec(type);
  if (end) return { ...state, [end[1]]: end[2] };
  if (START.test(type)) return { ...state, [getActionNameFromRequestAction(type)]: PENDING_STATE };
  return state;
};
