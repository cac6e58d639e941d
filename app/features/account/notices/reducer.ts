import type { AppAction } from '#/core/state/actions';
import { ADD_NOTIFICATION, REMOVE_CHANNEL_NOTIFICATIONS } from './actions';
import type { InAppNotification } from './types';

interface NotificationState {
  notifications: InAppNotification[];
}

const initialState: NotificationState = { notifications: [] };

export const notificationReducer = (
  state: NotificationState | undefined = initialState,
  action: AppAction,
): NotificationState => {
  switch (action.type) {
    case ADD_NOTIFICATION:
      return { ...state, notifications: [...state.notifications, action.notification] };
    case REMOVE_CHANNEL_NOTIFICATIONS:
      return {
        ...state,
        notifications: state.notifications.filter(({ channel }) => channel !== action.channel),
      };
    default:
      return state;
  }
};
