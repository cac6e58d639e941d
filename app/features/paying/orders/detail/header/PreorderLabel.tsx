import { StyleSheet, View } from 'react-native';

import { isAndroid, isWeb } from '#/core/helpers/platform';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

const styles = StyleSheet.create({
  frame: { paddingBottom: 4 },
  // A browser centres it on the line; Android sets it on the baseline.
  inLine: isWeb ? { verticalAlign: 'middle' } : { top: isAndroid ? 5 : 0 },
  pill: {
    minWidth: 62,
    minHeight: 16,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: '#B2FCE4',
  },
  words: { fontSize: 10, lineHeight: 16 },
});

/** Stands inside the text of the merchant's name. */
export const PreorderLabel = () => (
  <View style={[styles.frame, styles.inLine]}>
    <View style={styles.pill}>
      <LMText I18nId="orders.preorderLabel" numberOfLines={1} style={[s.b, s.tc, styles.words]} />
    </View>
  </View>
);
