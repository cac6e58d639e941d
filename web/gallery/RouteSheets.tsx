import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetBackHeader } from '#/core/sharedComponents/sheets/LMBottomSheetBackHeader';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMBottomSheetScrollView } from '#/core/sharedComponents/sheets/LMBottomSheetScrollView';
import { LMBottomSheetV3 } from '#/core/sharedComponents/sheets/LMBottomSheetV3';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

type Routes = { opener: undefined; tall: undefined; low: undefined };

const SNAP_POINTS = ['45%', '90%'];
const LINES = Array.from({ length: 30 }, (_, index) => `Line ${index + 1}`);

const Opener = ({ navigation }: StackScreenProps<Routes>) => (
  <View style={[s.flx_i, s.bg_gray90, { gap: 8 }]}>
    <LMButton onPress={() => navigation.navigate('tall')}>A route that is a sheet</LMButton>
    <LMButton onPress={() => navigation.navigate('low')}>As tall as its content</LMButton>
  </View>
);

const Tall = ({ navigation }: StackScreenProps<Routes>) => (
  <LMBottomSheetV3 snapPoints={SNAP_POINTS}>
    <LMBottomSheetBackHeader onBackPress={navigation.goBack} />
    <LMBottomSheetScrollView>
      {LINES.map(line => (
        <LMText key={line} style={s.pv2}>
          {line}
        </LMText>
      ))}
    </LMBottomSheetScrollView>
  </LMBottomSheetV3>
);

const Low = () => (
  <LMBottomSheetDynamicV2>
    <LMText style={[s.f5, s.pv3]}>Three instalments are left.</LMText>
  </LMBottomSheetDynamicV2>
);

const Stack = createStackNavigator<Routes>();
const asSheet = { presentation: 'transparentModal', animation: 'none' } as const;

/** Sheets that are routes: closing one goes back, and going back closes it. */
export const RouteSheets = () => (
  <NavigationIndependentTree>
    <NavigationContainer>
      <View style={{ height: 560 }}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="opener" component={Opener} />
          <Stack.Screen name="tall" component={Tall} options={asSheet} />
          <Stack.Screen name="low" component={Low} options={asSheet} />
        </Stack.Navigator>
      </View>
    </NavigationContainer>
  </NavigationIndependentTree>
);
