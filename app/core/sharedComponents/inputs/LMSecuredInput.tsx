import { useState } from 'react';
import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { LMText } from '../text/LMText';
import { LMPasswordStrengthMeter } from './LMPasswordStrengthMeter';
import { LMValidatedInput, type LMValidatedInputProps } from './LMValidatedInput';

interface Props extends LMValidatedInputProps {
  showPasswordStrengthMeter?: boolean;
}

/** The field for a password on a line. */
export const LMSecuredInput = ({
  showPasswordStrengthMeter,
  testID = 'passwordStrength',
  wrapperStyle = s.flx_i,
  value,
  ...rest
}: Props) => {
  const [isHidden, setIsHidden] = useState(true);
  return (
    <View>
      <LMValidatedInput
        autoCapitalize="none"
        {...rest}
        testID={testID}
        wrapperStyle={wrapperStyle}
        value={value}
        secureTextEntry={isHidden}
      >
        {value ? (
          <LMText
            I18nId={
              isHidden ? 'sharedComponents.securedInput.show' : 'sharedComponents.securedInput.hide'
            }
            accessibilityRole="button"
            onPress={() => setIsHidden(!isHidden)}
            style={[s.f6, s.darkGray, s.pl2, s.pv2]}
          />
        ) : null}
      </LMValidatedInput>
      {showPasswordStrengthMeter ? <LMPasswordStrengthMeter password={value ?? ''} /> : null}
    </View>
  );
};
