import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { reachFromHeight } from '#/core/sharedComponents/buttons/hitSlop';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';

interface Props {
  I18nId: string;
  onPress: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const hitSlop = reachFromHeight(lineHeights.f6);

export const UnderlinedLink = ({ I18nId, disabled = false, style, ...rest }: Props) => (
  <Pressable
    {...rest}
    accessibilityRole="button"
    disabled={disabled}
    hitSlop={hitSlop}
    style={({ pressed }) => [style, { opacity: pressed || disabled ? 0.5 : 1 }]}
  >
    <LMText I18nId={I18nId} style={[s.f6, s.b, s.underline]} />
  </Pressable>
);
