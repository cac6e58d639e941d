import type { StyleProp, ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMApplePayButtonManager } from '#/core/sharedComponents/buttons/LMApplePayButtonManager';
import { LMToolTip } from '#/core/sharedComponents/panels/LMToolTip';

interface Props {
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export const ApplePayToolTip = (props: Props) => (
  <LMToolTip
    {...props}
    triangleTop
    childrenLeft
    testID="Apple pay tooltip"
    body={t('preApprovals.applePayToolTip.body', { repayment: t('repayment') })}
  >
    <LMApplePayButtonManager buttonTypeStyle="plainWhiteOutline" />
  </LMToolTip>
);
