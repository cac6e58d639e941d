import type { AppAction } from '#/core/state/actions';
import { QUEUE_TOAST, REMOVE_ALL_TOASTS, REMOVE_TOAST, SET_TAB_SHOWN } from './actions';
import type { ToastMessage } from './types';

interface ToastState {
  /** Newest first. */
  messages: ToastMessage[];
  /** Whether the bottom tabs are the focused screen. */
  tabShown: boolean;
}

const initialState: ToastState = { messages: [], tabShown: true };

const isQueued = (messages: ToastMessage[], { id }: ToastMessage) =>
  messages.some(message => message.id === id);

export const toast = (
  state: ToastState | undefined = initialState,
  action: AppAction,
): ToastState => {
  const { messages } = state;
  switch (action.type) {
    case QUEUE_TOAST: {
      const { message } = action;
      if (isQueued(messages, message) || !message.content) return state;
      return { ...state, messages: [message, ...messages] };
    }
    case REMOVE_TOAST:
      if (messages.length === 0) return state;
      return {
        ...state,
        messages: action.id
          ? messages.filter(message => message.id !== action.id)
          : messages.slice(0, -1),
      };
    case REMOVE_ALL_TOASTS:
      return messages.length > 0 ? { ...state, messages: [] } : state;
    case SET_TAB_SHOWN:
      return { ...state, tabShown: action.data };
    default:
      return state;
  }
};
