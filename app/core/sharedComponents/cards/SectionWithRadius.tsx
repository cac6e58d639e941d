import { View, type ViewStyle } from 'react-native';

import { s, sizes } from '#/core/styles/tachyons';

const strip: ViewStyle = { height: sizes.f3, borderRadius: sizes.f3 };
const corners = { top: s.br__top, bottom: s.br__bottom };

/** The rounded edge of the white section above or below a grey band. */
export const SectionWithRadius = ({ radiusPosition }: { radiusPosition?: 'top' | 'bottom' }) => (
  <View style={[s.bg_white, strip, radiusPosition && corners[radiusPosition]]} />
);
