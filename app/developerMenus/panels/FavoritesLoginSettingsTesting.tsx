import AsyncStorage from '@react-native-async-storage/async-storage';

import { recordError } from '../../../platform/measuring/crashLog';
import { HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP } from '../../constants/storageKeys';
import { updateShowFavoritesBrowserTooltip } from '../../favorites/actions';
import { useAppDispatch } from '../../state/hooks';
import { MenuButton } from './pieces';

export const FavoritesLoginSettingsTesting = () => {
  const dispatch = useAppDispatch();
  const reset = () => {
    AsyncStorage.setItem(HAS_SHOWN_FAVORITES_BROWSER_TOOLTIP, 'false').catch(recordError);
    dispatch(updateShowFavoritesBrowserTooltip(true));
  };
  return <MenuButton onPress={reset}>{'Reset & Show browser tooltip'}</MenuButton>;
};
