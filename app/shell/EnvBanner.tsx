import { StyleSheet, Text, View } from 'react-native';

import { getBundleId } from '#/core/config/deviceFacts';
import { environment } from '#/core/config/environment';
import { palette } from '#/core/styles/palette';

const { isDev, forceLocal } = environment;
const servedLocally =
  forceLocal === true ||
  (typeof forceLocal === 'object' && Object.values(forceLocal).some(Boolean));

const envLabel = () => {
  if (isDev && servedLocally) return 'Debug';
  const name = getBundleId().match(/(sandbox|tpi|qa|staging).*/)?.[0];
  return name && name[0].toUpperCase() + name.slice(1).toLowerCase();
};

/** The corner ribbon that tells test builds from the real app. */
export const EnvBanner = () => {
  const label = envLabel();
  if (!label) return null;
  return (
    <View style={styles.ribbon} pointerEvents="none">
      <Text style={styles.label}>{label}</Text>
    </View>
  );
};

const styles = StyleSheet.create({
  ribbon: {
    position: 'absolute',
    top: 0,
    right: 0,
    zIndex: 9999,
    width: 100,
    backgroundColor: palette.supportPress,
    transform: [{ translateX: 25 }, { translateY: 20 }, { rotate: '45deg' }],
  },
  label: { textAlign: 'center', fontSize: 10, color: palette.white },
});
