import { View } from 'react-native';

import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

const STEPS = [1, 2, 3, 4, 5];
const TO_COME = '#E3E3E3';

export const RegisterSteps = ({ step }: { step: number }) => (
  <View
    accessibilityRole="progressbar"
    aria-valuemin={0}
    aria-valuemax={STEPS.length}
    aria-valuenow={step}
    style={[s.flx_row, { gap: 4 }]}
  >
    {STEPS.map(bar => (
      <View
        key={bar}
        style={[s.flx_i, { height: 5, backgroundColor: step >= bar ? palette.primary : TO_COME }]}
      />
    ))}
  </View>
);
