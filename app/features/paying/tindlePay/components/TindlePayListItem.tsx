import { Image, type StyleProp, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { TindlePayIcon } from '#/core/icons/TindlePayIcon';
import { MethodRow } from '#/core/sharedComponents/rows/MethodRow';

interface Props {
  selected?: boolean;
  tindleTag?: string;
  onPress?: () => void;
  selectable?: boolean;
  /** Heads the method's details, with the square logo. */
  paymentDetail?: boolean;
  showPreferredLabel?: boolean;
  /** The row opens the method's details. */
  profilePaymentMethods?: boolean;
  isOnlyMethod?: boolean;
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
}

/** The first row of a list of payment methods. */
export const TindlePayListItem = ({
  tindleTag,
  paymentDetail,
  showPreferredLabel,
  profilePaymentMethods,
  isOnlyMethod,
  ...rest
}: Props) => (
  <MethodRow
    {...rest}
    logo={
      paymentDetail ? (
        <Image source={require('#/core/images/payment/paymentTindleSquared.png')} />
      ) : (
        <TindlePayIcon />
      )
    }
    name={t('cards.tindlePayListItem.tindlePay')}
    detail={tindleTag && t('cards.tindlePayListItem.tindlePayTag', { tag: tindleTag })}
    badge={showPreferredLabel ? t('cards.tindlePayListItem.preferredLabel') : undefined}
    hasChevron={profilePaymentMethods}
    roundTop
    roundBottom={isOnlyMethod}
    testID="tindlePayListItem"
  />
);
