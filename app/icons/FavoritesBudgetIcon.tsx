/*
 * Draws a white coin centred on a black rounded tile, with layout in the style sheet and the coin
 * as a vector path. Callers can adjust only the outer tile, through style.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '../sharedComponents/styles/palette';

export function FavoritesBudgetIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  // The path holds a disc of radius 8 and a currency sign inside it. The evenodd rule turns the
  // sign into a hole, so the tile's colour shows through it.
  return (
    <View style={[styles.tile, style]}>
      <View style={styles.coin}>
        <Svg width="100%" height="100%" viewBox="0 0 16 16" fill="none">
          <Path
            d="M8 16a8 8 0 1 1 8-8 8 8 0 0 1-8 8ZM8.8 2.92v.57q1.81 .31 2.42 2.13a.8 .8 0 0 1-1.52 .5q-.36-1.09-1.7-1.09-1.74 0-1.74 1.08 0 .68 1.91 1.11 3.17 .7 3.17 2.67 0 2.34-2.54 2.64v.55a.8 .8 0 0 1-1.6 0v-.57q-1.81-.31-2.42-2.13a.8 .8 0 0 1 1.52-.5q.36 1.09 1.7 1.09 1.74 0 1.74-1.08 0-.68-1.91-1.11-3.17-.7-3.17-2.67 0-1.31 1.05-2.05 .63-.44 1.49-.57v-.57a.8 .8 0 0 1 1.6 0Z"
            fill="white"
            fillRule="evenodd"
          />
        </Svg>
      </View>
    </View>
  );
}

/**
 * Centring the 16-unit coin in the 32-unit tile leaves 8 on each side. The constant may sit below
 * the component because it is read only at render time.
 */
const styles = StyleSheet.create({
  tile: {
    width: 32,
    height: 32,
    aspectRatio: 1,
    backgroundColor: palette.black,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  coin: { width: 16, height: 16 },
});
