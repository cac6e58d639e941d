/*
 * Draws the wallet's full-size row in a list of payment methods, with a logo that depends on the
 * platform. Selection, press handling and selectability pass straight through to the shared row,
 * while the other props are turned into its badge, chevron, corners and spacing.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { isIOS } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { LMApplePayButtonManager } from '#/core/sharedComponents/buttons/LMApplePayButtonManager';
import { LMApplePayImage } from '#/core/sharedComponents/buttons/LMApplePayImage';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';
import { s } from '#/core/styles/tachyons';

interface Props {
  /**
   * Stays in the rest props on purpose: the shared row needs it, and the badge is shown only when
   * it is true.
   */
  selected?: boolean;
  onPress?: () => void;
  selectable?: boolean;
  /** Shown while the row is selected. */
  showPreferredLabel?: boolean;
  marginVertical?: boolean;
  /** The row opens the method's details. */
  profilePaymentMethods?: boolean;
  /**
   * Rounds the top corners too, as the bottom ones are rounded in any case.
   */
  isOnlyMethod?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Sizes the native button on iOS; the image used elsewhere gets no style.
 */
const mark: ViewStyle = { width: 42, height: 27 };

/** The last row of a list of payment methods. */
export const ApplePayListItemNew = ({
  showPreferredLabel,
  marginVertical = true,
  profilePaymentMethods,
  isOnlyMethod,
  style,
  ...rest
}: Props) => (
  <MethodRow
    {...rest}
    logo={
      isIOS ? (
        <LMApplePayButtonManager buttonTypeStyle="plainWhiteOutline" style={mark} />
      ) : (
        <LMApplePayImage />
      )
    }
    name={t('cards.applePayListItem.applePay')}
    badge={
      showPreferredLabel && rest.selected ? t('cards.applePayListItem.preferredLabel') : undefined
    }
    hasChevron={profilePaymentMethods}
    roundTop={isOnlyMethod}
    roundBottom
    contentStyle={marginVertical ? s.pv3 : s.pv2}
    style={[s.mb2, style]}
    testID="applePayListItem"
  />
);
