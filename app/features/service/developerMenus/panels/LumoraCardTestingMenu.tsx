import AsyncStorage from '@react-native-async-storage/async-storage';
import { View } from 'react-native';

import { environment } from '#/core/config/environment';
import {
  HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET,
  IN_STORE_SEARCH_SERVICES_CATEGORY_SEEN_COUNT,
  IN_STORE_SERVICES_CATEGORY_SEEN_COUNT,
  IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT,
} from '#/core/constants/storageKeys';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getUsInStoreIDStatus } from '#/features/comingIn/idCheck/selectors';
import { toggleFakeLumoraCardAdded } from '#/features/inStore/lumoraCard/actions';
import { getIsFakeLumoraCardAdded } from '#/features/inStore/lumoraCard/selectors';
import { restartApp } from '#/platform/services/updates';
import { showAlert } from '#/platform/system/alert';
import { RESET_FAILED, tellOutcome } from '../tellOutcome';
import { Fact, Heading, MenuButton } from './pieces';
import { ResetTool } from './ResetTool';

const BADGE_COUNTERS = [
  IN_STORE_SERVICES_CATEGORY_SEEN_COUNT,
  IN_STORE_SEARCH_SERVICES_CATEGORY_SEEN_COUNT,
  IN_STORE_UNIQUE_CAROUSEL_SEEN_COUNT,
];

const resetServicesSheet = () =>
  tellOutcome(
    AsyncStorage.removeItem(HAS_SHOWN_IN_STORE_SERVICES_BOTTOM_SHEET),
    'Reset services awareness bottom sheet',
  );

const resetBadges = () =>
  void AsyncStorage.removeMany(BADGE_COUNTERS).then(restartApp, () => showAlert(RESET_FAILED));

export const LumoraCardTestingMenu = () => {
  const dispatch = useAppDispatch();
  const isFaked = useAppSelector(getIsFakeLumoraCardAdded);
  const identityStatus = useAppSelector(getUsInStoreIDStatus);
  return (
    <>
      <Fact label="Fake Lumora Card Added" value={isFaked ? 'True' : 'False'} />
      {environment.fakeLumoraCardAdded ? (
        <Heading>Note: Currently overridden in enviroment</Heading>
      ) : null}
      <MenuButton
        disabled={environment.fakeLumoraCardAdded}
        onPress={() => dispatch(toggleFakeLumoraCardAdded())}
      >
        Toggle Fake Card
      </MenuButton>
      <View style={s.mt3}>
        <Fact label="IDV in-store status" value={identityStatus} />
      </View>
      <ResetTool
        description="Resets the services awareness screen bottom sheet"
        onPress={resetServicesSheet}
        title="Reset services bottom sheet"
      />
      <ResetTool
        description="Resets counters for the 'New' badges"
        onPress={resetBadges}
        title="Reset badge counters"
      />
    </>
  );
};
