import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { LMNextButton } from '#/core/sharedComponents/buttons/LMNextButton';
import { LMLegalFooter } from '#/core/sharedComponents/rows/LMLegalFooter';
import { s } from '#/core/styles/tachyons';
import { RegisterSteps } from './RegisterSteps';

/** This step has the legal text in its form. */
const NAME_STEP = 3;

interface Props extends ComponentProps<typeof LMNextButton> {
  /** 1 account, 2 SMS code, 3 names, 4 address, 5 first card. */
  step: number;
}

/** Under the screens of the first generation, but for the SMS code's. */
export const RegisterFooter = ({ step, ...button }: Props) => (
  <View style={[s.flx_row, s.aic, s.mt3]}>
    <View style={[s.w_80, s.pr4]}>
      <RegisterSteps step={step} />
      {step === NAME_STEP ? null : <LMLegalFooter style={s.mt3} />}
    </View>
    <View style={[s.w_20, s.aife]}>
      <LMNextButton {...button} />
    </View>
  </View>
);
