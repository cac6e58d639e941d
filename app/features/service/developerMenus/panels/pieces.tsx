import { View } from 'react-native';

import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { LMTextInput, type LMTextInputProps } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

export const Heading = ({ children, description }: { children: string; description?: string }) => (
  <View style={s.mt3}>
    <LMText style={[s.f6, s.b]}>{children}</LMText>
    {description ? <LMText style={s.f6}>{description}</LMText> : null}
  </View>
);

export const Fact = ({ label, value }: { label: string; value?: string | null }) => (
  <View style={s.mb2}>
    <LMText style={[s.f6, s.b]}>{label}</LMText>
    <LMText selectable style={[s.f7, s.gray40]}>
      {value ?? ''}
    </LMText>
  </View>
);

export const MenuButton = (props: LMButtonProps) => (
  <LMButton semiRounded style={s.mt3} textStyle={s.tc} {...props} />
);

export const MenuInput = (props: LMTextInputProps) => (
  <LMTextInput autoCapitalize="none" autoCorrect={false} containerStyle={s.mt3} {...props} />
);

interface SwitchProps {
  label: string;
  value: boolean;
  onFlip: () => unknown;
}

export const MenuSwitch = ({ label, value, onFlip }: SwitchProps) => (
  <LMSwitch accessibilityLabel={label} onValueChange={() => void onFlip()} value={value} />
);
