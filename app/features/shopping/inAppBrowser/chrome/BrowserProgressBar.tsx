import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { palette } from '#/core/styles/palette';

const GROWTH_MS = 200;

const Bar = ({ progress }: { progress: number }) => {
  const [scaleX] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const growth = Animated.timing(scaleX, {
      toValue: progress,
      duration: GROWTH_MS,
      useNativeDriver: !isWeb,
    });
    growth.start();
    return () => growth.stop();
  }, [scaleX, progress]);

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('inAppBrowser.labels.loading')}
      aria-valuenow={Math.round(progress * 100)}
      style={styles.track}
    >
      <Animated.View style={[styles.bar, { transform: [{ scaleX }] }]} />
    </View>
  );
};

interface Props {
  isShown: boolean;
  /** From 0 to 1. */
  progress: number;
}

/** Keeps its strip while it is hidden, so that the page doesn't jump. */
export const BrowserProgressBar = ({ isShown, progress }: Props) => (
  <View style={styles.strip}>{isShown ? <Bar progress={progress} /> : null}</View>
);

const styles = StyleSheet.create({
  strip: { height: 2 },
  track: { flex: 1, backgroundColor: palette.blackTransparent10 },
  bar: { flex: 1, backgroundColor: palette.secondary, transformOrigin: 'left' },
});
