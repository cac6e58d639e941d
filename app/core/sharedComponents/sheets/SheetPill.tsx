import { type BottomSheetHandleProps, useBottomSheet } from '@gorhom/bottom-sheet';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';

interface Props extends BottomSheetHandleProps {
  style?: StyleProp<ViewStyle>;
  indicatorStyle?: StyleProp<ViewStyle>;
}

/** Drags the sheet. A press closes it, for who can't drag. */
export const SheetPill = ({ style, indicatorStyle }: Props) => {
  const { close } = useBottomSheet();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('sharedComponents.close')}
      onPress={() => close()}
      style={[{ padding: 10 }, style]}
    >
      <View style={[s.asc, indicatorStyle]} />
    </Pressable>
  );
};
