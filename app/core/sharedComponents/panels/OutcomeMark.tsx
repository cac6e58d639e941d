import { View } from 'react-native';

import { Glyph } from '#/core/icons/Glyph';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const MARKS = {
  done: { line: 'M5 12.5l4.7 4.7L19 7.5', color: palette.black, disc: s.bg_primary },
  notice: { line: 'M12 5.5v.01M12 10.5v8', color: palette.black, disc: s.bg_tertiary },
  failed: { line: 'M12 5v9M12 18.7v.01', color: palette.accessory6, disc: s.bg_accessory1 },
};

export type Outcome = keyof typeof MARKS;

/** Tells at a glance how a flow ended. The title says the same in words. */
export const OutcomeMark = ({ outcome }: { outcome: Outcome }) => {
  const { line, color, disc } = MARKS[outcome];
  return (
    <View aria-hidden style={[s.w3, s.h3, s.br5, s.aic, s.jcc, s.mt2, s.mb3, disc]}>
      <Glyph line={line} lineWidth={2.4} color={color} size={32} />
    </View>
  );
};
