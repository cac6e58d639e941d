/*
 * Puts `CakeDrawing` in a fixed frame of 169 by 150.
 */
import { Svg } from 'react-native-svg';

import { CakeDrawing } from './CakeDrawing';

export function CreditCheckSecondaryIcon() {
  return (
    <Svg width={169} height={150} viewBox="0 0 169 150" fill="none">
      <CakeDrawing />
    </Svg>
  );
}
