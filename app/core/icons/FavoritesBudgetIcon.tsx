/*
 * Centres a white coin on a black rounded tile. The dollar sign is a hole in the coin, so the
 * tile's colour shows through it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { palette } from '#/core/styles/palette';

export function FavoritesBudgetIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  // The caller's style comes after the tile's own and can change its size or colour; a new
  // background also changes the colour of the sign.
  return (
    <View style={[styles.tile, style]}>
      <View style={styles.coin}>
        <Svg width="100%" height="100%" viewBox="0 0 16 16" fill="none">
          <Path
            d="M8 16a8 8 0 1 1 8-8 8 8 0 0 1-8 8ZM8.8 2.92v.58q.6 .11 1.09 .4 .95 .57 1.33 1.72a.8 .8 0 0 1-1.52 .5q-.36-1.09-1.7-1.09-.89 0-1.36 .33-.38 .27-.38 .75 0 .4 .33 .6 .4 .25 1.58 .51 1.45 .32 2.07 .7 1.1 .68 1.1 1.97 0 1.31-1.05 2.05-.63 .44-1.49 .57v.57a.8 .8 0 0 1-1.6 0v-.58q-.6-.11-1.09-.4-.95-.57-1.33-1.72a.8 .8 0 0 1 1.52-.5q.36 1.09 1.7 1.09 .89 0 1.36-.33 .38-.27 .38-.75 0-.4-.33-.6-.4-.25-1.58-.51-1.45-.32-2.07-.7-1.1-.68-1.1-1.97 0-1.31 1.05-2.05 .63-.44 1.49-.57v-.57a.8 .8 0 0 1 1.6 0Z"
            fill="white"
            fillRule="evenodd"
          />
        </Svg>
      </View>
    </View>
  );
}

/**
 * The coin has its own fixed size, so a resized tile keeps a coin of 16 in its centre.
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
