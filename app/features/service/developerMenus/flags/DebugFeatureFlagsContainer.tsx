import AsyncStorage from '@react-native-async-storage/async-storage';
import { type ComponentProps, useMemo, useState } from 'react';
import { FlatList, type ListRenderItem, View } from 'react-native';

import { FEATURE_FLAG_OVERRIDE_STORAGE_KEY } from '#/core/constants/storageKeys';
import { clearFlagDebugOverrides } from '#/core/featureFlags/actions';
import { getDebugFeatureFlags, getFeatureFlagOverrides } from '#/core/featureFlags/readFlags';
import { LMSearchBar } from '#/core/sharedComponents/inputs/LMSearchBar';
import { LineSeparator } from '#/core/sharedComponents/rows/LineSeparator';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { MenuButton } from '../panels/pieces';
import { tellOutcome } from '../tellOutcome';
import { entriesByKey } from './entriesByKey';
import { FlagRow } from './FlagRow';

/** It guards the tools that install builds, so nobody may switch it on from here. */
const UNLISTED = 'debug-menu-enabled';

type Row = ComponentProps<typeof FlagRow>;

const renderRow: ListRenderItem<Row> = ({ item }) => <FlagRow {...item} />;

const messageOf = ({ message }: Error) => message;

export const DebugFeatureFlagsContainer = () => {
  const dispatch = useAppDispatch();
  const flags = useAppSelector(getDebugFeatureFlags);
  const overrides = useAppSelector(getFeatureFlagOverrides);
  const [searchValue, setSearchValue] = useState('');

  const rows = useMemo(
    () =>
      entriesByKey(flags)
        .filter(([name]) => name !== UNLISTED)
        .filter(([name]) => name.toLowerCase().includes(searchValue.toLowerCase()))
        .map(([name, flag]): Row => ({
          name,
          enabled: Boolean(flag?.enabled),
          override: overrides[name],
        })),
    [flags, overrides, searchValue],
  );

  const persist = () =>
    tellOutcome(
      AsyncStorage.setItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY, JSON.stringify(overrides)),
      'Overrides persisted, will be applied on next launch',
      messageOf,
    );
  const clear = () => {
    tellOutcome(
      AsyncStorage.removeItem(FEATURE_FLAG_OVERRIDE_STORAGE_KEY),
      'Overrides cleared',
      messageOf,
    );
    dispatch(clearFlagDebugOverrides());
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <View style={[s.pa3, s.bg_gray96]}>
        <LMSearchBar
          autoFocus
          onChangeText={setSearchValue}
          placeholderText="Type FF name to search"
        />
        <MenuButton onPress={persist} small>
          Persist all overrides
        </MenuButton>
        <MenuButton onPress={clear} small style={s.mt2} type="secondary">
          Clear all overrides
        </MenuButton>
      </View>
      <FlatList
        contentContainerStyle={[s.ph3, s.pb4]}
        data={rows}
        ItemSeparatorComponent={LineSeparator}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        keyExtractor={({ name }) => name}
        renderItem={renderRow}
      />
    </View>
  );
};
