import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { unbroken } from '#/core/i18n/unbroken';
import { MoneyLogo } from '#/core/icons/MoneyLogo';
import { ShopLogoIcon } from '#/core/icons/ShopLogoIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s, sizes } from '#/core/styles/tachyons';
import { lineHeights } from '#/core/styles/typeScale';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { OrderChannel, PaymentType } from '../../orderEnums';
import type { OrderRecord, PaymentScheduleRecord } from '../../types';
import { MerchantLogo } from './MerchantLogo';
import { merchantNameOf } from './merchantName';
import { MerchantRow, MerchantTile, ROW_INSET, ROW_TEXT_HEIGHT, TILE_SIZE } from './MerchantRow';

interface Props {
  order?: OrderRecord;
  activePaymentSchedule?: PaymentScheduleRecord;
  /** Dates the row by its instalment, else by the day of the order. */
  isPaymentSchedule?: boolean;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

const XOFY = 'orders.paymentSchedule.xofy';

const isMonthly = (order?: OrderRecord) => order?.paymentType === PaymentType.PCL;

/** Lets a long list place its rows without measuring them. */
export const getOrderRowHeight = (order: OrderRecord | undefined, fontScale: number) => {
  const texts = ROW_TEXT_HEIGHT + (isMonthly(order) ? lineHeights.f8 : 0);
  return Math.ceil(texts * Math.max(fontScale, 1) + 2 * ROW_INSET);
};

const instalmentLine = (order: OrderRecord, schedule: PaymentScheduleRecord, country: string) => {
  const downPayments = isMonthly(order) && order.paymentUpFront ? 1 : 0;
  const position = t(XOFY, {
    x: schedule.installmentOrder - downPayments,
    y: schedule.installmentsCount - downPayments,
  });
  const due = schedule.overdue
    ? t('orders.paymentSchedule.overdue')
    : dateFormatter.formatAsOrderDateFull(schedule.dueDate, country);
  return due ? `${position} • ${unbroken(due)}` : position;
};

export const OrderLogo = ({ order }: { order: OrderRecord }) => (
  <MerchantTile>
    <MerchantLogo uri={order.merchantInfo?.logoUrl} size={TILE_SIZE - sizes.pa3}>
      {order.channel === OrderChannel.MONEY ? (
        <MoneyLogo size={TILE_SIZE - sizes.pa2} />
      ) : (
        <ShopLogoIcon />
      )}
    </MerchantLogo>
  </MerchantTile>
);

export const OrderRowV2 = ({
  order,
  activePaymentSchedule,
  isPaymentSchedule = true,
  children,
  style,
}: Props) => {
  const country = useAppSelector(getCountryCode);
  if (!order) return <View style={style} />;

  const schedule = isPaymentSchedule ? activePaymentSchedule : undefined;
  const detail = (
    <>
      <LMText
        numberOfLines={2}
        style={[s.f7, s.lh_f8, schedule?.overdue ? s.accessoryFire : s.gray40]}
      >
        {schedule
          ? instalmentLine(order, schedule, country)
          : dateFormatter.formatAsOrderDate(order.orderDate)}
      </LMText>
      {isMonthly(order) ? (
        <View style={[s.asfs, s.mt1, s.ph2, s.br2, s.bg_gray94]}>
          <LMText style={[s.f8, s.b, s.gray30]}>Monthly</LMText>
        </View>
      ) : null}
    </>
  );
  return (
    <MerchantRow
      logo={<OrderLogo order={order} />}
      name={merchantNameOf(order)}
      detail={detail}
      style={style}
    >
      {children}
    </MerchantRow>
  );
};
