import type { ReactNode } from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s, sizes } from '#/core/styles/tachyons';

interface Props {
  children: ReactNode;
  buttonText: string;
  disabled?: boolean;
  onConfirm: () => void;
}

const filling: ViewStyle = { flexGrow: 1 };

/** A screen that settles on an amount. Its button stays at the bottom while the rest scrolls. */
export const AmountPage = ({ children, buttonText, disabled, onConfirm }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.ph3, s.pb2, filling]}>{children}</ScrollView>
      <View style={[s.ph3, s.pt2, { paddingBottom: bottom + sizes.pb3 }]}>
        <LMButton
          buttonV2
          semiRounded
          disabled={disabled}
          onPress={onConfirm}
          testID="confirmAmountButton"
        >
          {buttonText}
        </LMButton>
      </View>
    </View>
  );
};
