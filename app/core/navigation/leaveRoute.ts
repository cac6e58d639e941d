import { CommonActions, type NavigationAction } from '@react-navigation/native';

/** What a screen's `navigation` has for leaving it. */
export interface WayBack {
  isFocused: () => boolean;
  goBack: () => void;
  getState: () => { key: string } | undefined;
  dispatch: (action: NavigationAction) => void;
}

/** For what leaves by itself, like a sheet that has slid away: a screen that has opened over it meanwhile stays. */
export const leaveRoute = (navigation: WayBack) => {
  if (navigation.isFocused()) {
    navigation.goBack();
    return;
  }
  const target = navigation.getState()?.key;
  if (target) navigation.dispatch({ ...CommonActions.goBack(), target });
};
