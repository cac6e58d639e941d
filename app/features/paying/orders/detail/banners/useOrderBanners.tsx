import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { formatMoney } from '#/core/i18n/money';
import { InfoIconItalic } from '#/core/icons/InfoIconItalic';
import { NuvraIcon } from '#/core/icons/NuvraIcon';
import { RetroIcon } from '#/core/icons/RetroIcon';
import { NavigationService } from '#/core/navigation/NavigationService';
import { useAppSelector } from '#/core/state/hooks';
import { arePointsSet } from '#/features/rewards/loyalty/orderInfo/arePointsSet';
import {
  getIsLoyaltyEnabled,
  getLoyaltyPointsFromOrder,
  getLoyaltyStatus,
} from '#/features/rewards/loyalty/selectors';
import { OrderChannel } from '../../orderEnums';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import type { BannerProps } from './Banner';
import { PauseIcon } from './PauseIcon';

export interface OrderBannersProps {
  order: OrderRecord;
  paymentSchedules: PaymentScheduleRecord[];
}

const offerToJoin = () =>
  NavigationService.navigate('loyaltyOptInBottomSheet', {
    doAfterClosing: () => {},
    logParams: {
      currentScreen: 'Order Detail Screen',
      triggerContext: 'Order detail screen section pressed',
    },
  });

const useLoyaltyBanner = (order: OrderRecord): BannerProps | undefined => {
  const isEnabled = useAppSelector(getIsLoyaltyEnabled);
  const { isFetching, isEnrolled } = useAppSelector(getLoyaltyStatus);
  const { maxPoints, pointsPerOnTimePayment } = useAppSelector(getLoyaltyPointsFromOrder);
  const areOwn = useAppSelector(state => state.order.loyaltyPointsOrderId === order.id);
  if (!isEnabled || isFetching || !areOwn || !arePointsSet(maxPoints)) return undefined;

  const banner = { heading: t('loyaltyV2.orderDetail.section.heading'), leftIcon: <NuvraIcon /> };
  if (!isEnrolled) {
    const content = t('loyaltyV2.orderDetail.section.messageNotEnrolled');
    return { ...banner, content, onPress: offerToJoin };
  }
  return {
    ...banner,
    content: t('loyaltyV2.orderDetail.section.messageEnrolled', { maxPoints }),
    disabled: !arePointsSet(pointsPerOnTimePayment),
    onPress: () =>
      NavigationService.navigate('loyaltyOrderDetailInfoBottomSheet', {
        maxPoints,
        pointsPerOnTimePayment,
      }),
  };
};

const selvoBanner = ({ orderSummary }: OrderRecord): BannerProps => ({
  heading: t('orders.orderDetails.selvoToast.heading'),
  content: t('orders.orderDetails.selvoToast.title'),
  leftIcon: <RetroIcon />,
  onPress: () =>
    NavigationService.navigate('selvoOrderBottomSheet', {
      orderAmount: formatMoney(orderSummary?.orderAmountAfterRefund ?? {}),
    }),
});

const pushedBanner = ({ dueDate }: PaymentScheduleRecord): BannerProps => ({
  heading: t('orders.return.pushedBannerNew.heading'),
  content: t('orders.return.pushedBannerNew.content'),
  leftIcon: <PauseIcon />,
  onPress: () =>
    NavigationService.navigate('pushedOrderBottomSheet', {
      nextPaymentDate: dateFormatter.formatWithI18n(dueDate),
    }),
});

/** The facts about an order that a sheet explains. */
export const useOrderBanners = ({ order, paymentSchedules }: OrderBannersProps): BannerProps[] => {
  const nextDue = paymentSchedules.find(({ isNextDue }) => isNextDue);
  return [
    useLoyaltyBanner(order),
    order.channel === OrderChannel.MONEY && selvoBanner(order),
    order.returningOrderInProgress && nextDue && pushedBanner(nextDue),
  ].flatMap(banner => (banner ? [{ ...banner, rightIcon: <InfoIconItalic /> }] : []));
};
