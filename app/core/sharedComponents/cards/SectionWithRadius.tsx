import { StyleSheet, View } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';

const corners = { top: s.br__top, bottom: s.br__bottom };

/** The rounded edge of the white section above or below a grey band. */
export const SectionWithRadius = ({ radiusPosition }: { radiusPosition?: 'top' | 'bottom' }) => (
  <View style={[s.bg_white, styles.strip, radiusPosition && corners[radiusPosition]]} />
);

const styles = StyleSheet.create({
  // In a browser, a style outside a sheet would round the straight corners too.
  strip: { height: sizes.f3, borderRadius: sizes.f3 },
});
