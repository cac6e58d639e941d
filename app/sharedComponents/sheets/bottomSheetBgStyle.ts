import type { ViewStyle } from 'react-native';

export const bottomSheetBgStyle: ViewStyle = { borderRadius: 20 };
