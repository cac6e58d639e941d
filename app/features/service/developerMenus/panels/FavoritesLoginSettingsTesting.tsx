import AsyncStorage from '@react-native-async-storage/async-storage';

import { HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP } from '#/core/constants/storageKeys';
import { useAppDispatch } from '#/core/state/hooks';
import { updateShowFavoritesBrowserTooltip } from '#/features/shopping/favorites/actions';
import { recordError } from '#/platform/measuring/crashLog';
import { MenuButton } from './pieces';

export const FavoritesLoginSettingsTesting = () => {
  const dispatch = useAppDispatch();
  const reset = () => {
    AsyncStorage.setItem(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'false').catch(recordError);
    dispatch(updateShowFavoritesBrowserTooltip(true));
  };
  return <MenuButton onPress={reset}>{'Reset & Show browser tooltip'}</MenuButton>;
};
