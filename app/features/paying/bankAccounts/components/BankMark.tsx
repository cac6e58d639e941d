import { Image, type ImageStyle, type StyleProp } from 'react-native';

import { bankIcons } from '#/core/icons/bankIcons';

const size: ImageStyle = { width: 40, height: 24 };

/** The picture of a bank account, where a card has its brand. */
export const BankMark = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Image aria-hidden resizeMode="contain" source={bankIcons('DEFAULT')} style={[size, style]} />
);
