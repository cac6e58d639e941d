import type { ConfigType } from 'dayjs';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { s } from '#/core/styles/tachyons';
import { LMHorizontalLoader } from '../text/LMHorizontalLoader';
import { LMText } from '../text/LMText';
import { LMPaymentProgress, SIZES } from './LMPaymentProgress';

interface Props {
  paymentDates: ConfigType[];
  /** Amounts as they are shown. */
  paymentAmounts?: string[];
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The tiles share one row: larger words would not fit. */
const MAX_FONT_SCALE = 1.2;

export const LMPaymentDateListHorizontal = ({
  paymentDates,
  paymentAmounts,
  loading = false,
  style,
}: Props) => (
  <View style={[s.flx_row, s.w_100, s.jcse, style]}>
    {paymentDates.map((date, position) => {
      const isToday = Boolean(date) && dateFormatter.isToday(date);
      const amount = paymentAmounts?.[position];
      const isLast = position === paymentDates.length - 1;
      return (
        <View key={position} style={[s.flx_i, !isLast && s.mr1]}>
          <LMHorizontalLoader loading={loading || !date} style={s.br4}>
            <View style={[s.ba, s.br4, s.pv3, s.aic, s.jcc, isToday ? s.b__black : s.b__gray]}>
              <LMPaymentProgress
                index={position + 1}
                size={SIZES.SMALL}
                maxStep={paymentDates.length}
              />
              {amount ? (
                <LMText
                  adjustsFontSizeToFit
                  maxFontSizeMultiplier={MAX_FONT_SCALE}
                  numberOfLines={1}
                  style={[s.black, s.f7, s.tc, s.mt1, isToday && s.b]}
                >
                  {amount}
                </LMText>
              ) : null}
              <LMText
                maxFontSizeMultiplier={MAX_FONT_SCALE}
                numberOfLines={1}
                style={[s.f7, s.copyGray, isToday && s.b]}
              >
                {isToday
                  ? t('sharedComponents.paymentDateList.today')
                  : dateFormatter.formatWithI18n(date, 'shortNoYear')}
              </LMText>
            </View>
          </LMHorizontalLoader>
        </View>
      );
    })}
  </View>
);
