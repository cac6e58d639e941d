/*
 * Shows a warning triangle that becomes a button when `onPress` is given.
 */
import { Pressable } from 'react-native';

import { type ColorIconProps, Glyph } from './Glyph';

type Props = ColorIconProps & { onPress?: () => void };

const SIGN =
  'M22.17 18.71l-8.6-15.2a1.8 1.8 0 0 0-3.14 0l-8.6 15.2a1.8 1.8 0 0 0 1.57 2.69h17.2a1.8 1.8 0 0 0 1.57-2.69ZM13 9.5v4.2a1 1 0 0 1-2 0v-4.2a1 1 0 0 1 2 0ZM10.75 17.2a1.25 1.25 0 1 0 1.25-1.25 1.25 1.25 0 0 0-1.25 1.25Z';

export function WarningIcon({ onPress, style, testID, ...glyph }: Props) {
  // `style` and `testID` go to the outermost element in both cases; the pressable version keeps
  // them off the glyph, so they apply once.
  if (!onPress) return <Glyph {...glyph} style={style} testID={testID} solid={SIGN} />;
  return (
    <Pressable onPress={onPress} style={style} testID={testID}>
      <Glyph {...glyph} solid={SIGN} />
    </Pressable>
  );
}
