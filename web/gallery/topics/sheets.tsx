import { useRef, useState } from 'react';
import { Modal, View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheet } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMBottomSheetDynamic } from '#/core/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetFlatList } from '#/core/sharedComponents/sheets/LMBottomSheetFlatList';
import { LMBottomSheetLogoHeader } from '#/core/sharedComponents/sheets/LMBottomSheetLogoHeader';
import { LMBottomSheetTitleHeader } from '#/core/sharedComponents/sheets/LMBottomSheetTitleHeader';
import { LMBottomSheetV2 } from '#/core/sharedComponents/sheets/LMBottomSheetV2';
import type { SheetHandle } from '#/core/sharedComponents/sheets/sheetHandle';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { RouteSheets } from '../RouteSheets';
import { Show } from '../Show';

const ROWS = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);
const SNAP_POINTS = ['50%', '90%'];

const frame = { height: 560, overflow: 'hidden', backgroundColor: '#E3E6EC' } as const;

/** It measures where a finger is on the screen, so it needs all of it. */
const FirstGeneration = () => {
  const [shown, setShown] = useState<'header' | 'pill'>();
  const [closings, setClosings] = useState(0);
  const goBack = () => {
    setShown(undefined);
    setClosings(closings + 1);
  };
  return (
    <View style={{ gap: 8 }}>
      <LMButton onPress={() => setShown('header')}>Under a header</LMButton>
      <LMButton onPress={() => setShown('pill')}>Under a pill</LMButton>
      <LMText>{`Closed: ${closings}`}</LMText>
      <Modal transparent visible={Boolean(shown)}>
        <LMBottomSheet
          hidePill={shown === 'header'}
          showCloseButton
          title="Sort by"
          navigation={{
            isFocused: () => true,
            goBack,
            getState: () => undefined,
            dispatch: () => {},
          }}
        >
          <View style={{ height: 360 }}>
            <LMText style={s.f5}>Newest, price, name</LMText>
          </View>
        </LMBottomSheet>
      </Modal>
    </View>
  );
};

const SecondGeneration = () => {
  const list = useRef<SheetHandle>(null);
  const dynamic = useRef<SheetHandle>(null);
  return (
    <View style={frame}>
      <LMButton onPress={() => list.current?.expand()}>Second generation</LMButton>
      <LMButton onPress={() => dynamic.current?.expand()}>As tall as its content</LMButton>
      <LMBottomSheetV2 ref={list} index={-1} snapPoints={SNAP_POINTS}>
        <LMBottomSheetTitleHeader title="A list" onClosePress={() => list.current?.close()} />
        <LMBottomSheetFlatList
          data={ROWS}
          keyExtractor={row => row}
          renderItem={({ item }) => <LMText style={s.pv3}>{item}</LMText>}
        />
      </LMBottomSheetV2>
      <LMBottomSheetDynamic ref={dynamic} index={-1}>
        <LMBottomSheetLogoHeader onClosePress={() => dynamic.current?.close()} />
        <LMText style={[s.f5, s.pa3]}>Three instalments are left.</LMText>
      </LMBottomSheetDynamic>
    </View>
  );
};

export const Topic = () => (
  <View>
    <Show name="Moves by itself">
      <FirstGeneration />
    </Show>
    <Show name="Moved by the package">
      <SecondGeneration />
    </Show>
    <Show name="Routes of their own">
      <RouteSheets />
    </Show>
  </View>
);
