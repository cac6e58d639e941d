import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';
import { WalletPayButton } from '#/platform/paying/walletPayButton';
import type { WalletPayButtonView } from '#/platform/paying/walletPayButton.types';

interface ButtonKind {
  view: WalletPayButtonView;
  style: StyleProp<ViewStyle>;
  /** A mark can't be pressed. */
  isMark?: boolean;
  testID?: string;
}

const KINDS = {
  inStoreBlack: {
    view: 'ApplePayButtonInStoreBlack',
    style: [s.mt3, s.mh1, s.asc, { height: 44 }],
  },
  inStoreWhiteOutline: {
    view: 'ApplePayButtonInStoreWhiteOutline',
    style: [s.mt3, s.mh3, s.asc, { height: 50 }],
  },
  plainWhiteOutline: {
    view: 'ApplePayButtonPlainWhiteOutline',
    style: [s.asc, { width: 50, height: 30 }],
    isMark: true,
  },
  plainBlackOutline: {
    view: 'ApplePayButtonPlainBlackOutline',
    style: [s.asc, s.ba, s.b__white, { height: 30 }],
    isMark: true,
  },
  setUpBlack: {
    view: 'ApplePayButtonSetUpBlack',
    style: [s.mt3, s.asc, s.mh1, { height: 50 }],
    testID: 'setUpBlack',
  },
} satisfies Record<string, ButtonKind>;

interface Props {
  buttonTypeStyle: keyof typeof KINDS;
  onPress?: () => void;
  /** Takes the place of the kind's own style. */
  style?: StyleProp<ViewStyle>;
}

const doNothing = () => {};

/** The wallet-pay buttons that only iOS may draw. */
export const LMApplePayButtonManager = (props: Props) => {
  const { buttonTypeStyle, onPress = doNothing, style } = props;
  const kind: ButtonKind | undefined = KINDS[buttonTypeStyle];
  if (!isIOS || !kind) return null;

  const button = <WalletPayButton {...props} view={kind.view} style={style ?? kind.style} />;
  if (kind.isMark) return button;
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} testID={kind.testID}>
      {button}
    </TouchableOpacity>
  );
};
