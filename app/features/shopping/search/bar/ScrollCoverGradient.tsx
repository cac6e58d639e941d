import { StyleSheet, View } from 'react-native';

import { LMGradientWhite } from '#/core/sharedComponents/rows/LMGradientWhite';
import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';

const FADE = [palette.white, palette.white, 'rgba(255, 255, 255, 0)'] as const;

/** The feed fades out under the status bar. */
export const ScrollCoverGradient = ({ statusBarOffset }: { statusBarOffset: number }) => (
  <View pointerEvents="none" style={[styles.cover, { height: statusBarOffset + sizes.mt5 }]}>
    <LMGradientWhite colors={FADE} start={{ x: 0, y: 0 }} end={{ x: 0, y: 1 }} />
  </View>
);

const styles = StyleSheet.create({
  cover: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, opacity: 0.8 },
});
