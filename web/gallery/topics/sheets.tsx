import { useRef, useState } from 'react';
import { View } from 'react-native';

import { LMButton } from '../../../app/sharedComponents/buttons/LMButton';
import { LMBottomSheet } from '../../../app/sharedComponents/sheets/LMBottomSheet';
import { LMBottomSheetDynamic } from '../../../app/sharedComponents/sheets/LMBottomSheetDynamic';
import { LMBottomSheetFlatList } from '../../../app/sharedComponents/sheets/LMBottomSheetFlatList';
import { LMBottomSheetLogoHeader } from '../../../app/sharedComponents/sheets/LMBottomSheetLogoHeader';
import { LMBottomSheetTitleHeader } from '../../../app/sharedComponents/sheets/LMBottomSheetTitleHeader';
import { LMBottomSheetV2 } from '../../../app/sharedComponents/sheets/LMBottomSheetV2';
import type { SheetHandle } from '../../../app/sharedComponents/sheets/sheetHandle';
import { s } from '../../../app/sharedComponents/styles/tachyons';
import { LMText } from '../../../app/sharedComponents/text/LMText';
import { Show } from '../Show';

const ROWS = Array.from({ length: 40 }, (_, index) => `Row ${index + 1}`);
const SNAP_POINTS = ['50%', '90%'];

const frame = { height: 560, overflow: 'hidden', backgroundColor: '#E3E6EC' } as const;

const FirstGeneration = () => {
  const [isShown, setIsShown] = useState(false);
  const hide = () => setIsShown(false);
  return (
    <View style={frame}>
      <LMButton onPress={() => setIsShown(true)}>First generation</LMButton>
      {isShown ? (
        <View style={s.absolute_fill}>
          <LMBottomSheet hidePill showCloseButton title="Sort by" navigation={{ goBack: hide }}>
            <LMText style={s.f5}>Newest, price, name</LMText>
          </LMBottomSheet>
        </View>
      ) : null}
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
  </View>
);
