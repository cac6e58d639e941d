/*
 * Shows instalment plans as progress rings, tiles and a column, followed by large amounts. Both
 * list styles share one set of dates.
 */
import { View } from 'react-native';

import { LMLargeAmount } from '#/core/sharedComponents/instalments/LMLargeAmount';
import { LMPaymentDateListHorizontal } from '#/core/sharedComponents/instalments/LMPaymentDateListHorizontal';
import { LMPaymentDateListVertical } from '#/core/sharedComponents/instalments/LMPaymentDateListVertical';
import { LMPaymentProgress, SIZES } from '#/core/sharedComponents/instalments/LMPaymentProgress';
import { LMPaymentProgressChecked } from '#/core/sharedComponents/instalments/LMPaymentProgressChecked';
import { s } from '#/core/styles/tachyons';
import { Show } from '../Show';

/**
 * In milliseconds: 14 days of 86,400,000 each, or 1,209,600,000.
 */
const FORTNIGHT = 14 * 24 * 60 * 60 * 1000;
/**
 * Today and 14, 28 and 42 days later, worked out once when the module loads, so a page left open
 * keeps its dates.
 */
const DATES = [0, 1, 2, 3].map(index => new Date(Date.now() + index * FORTNIGHT));

/**
 * Amounts are mapped from the dates, so there is one for each. The tiles take text already
 * formatted, the column a number with its currency. The same 1234.5 is given for two countries to
 * compare their formats.
 */
export const Topic = () => (
  <View>
    <Show name="Rings" style={[s.flx_row, s.flx_wrap, s.aic, { gap: 8 }]}>
      {Object.values(SIZES).map((size, index) => (
        <LMPaymentProgress key={size} size={size} index={index} />
      ))}
      <LMPaymentProgressChecked />
      <LMPaymentProgressChecked size="ExtraSmall" />
    </Show>
    <Show name="Tiles, loading tiles" style={{ gap: 8 }}>
      <LMPaymentDateListHorizontal
        paymentDates={DATES}
        paymentAmounts={DATES.map(() => '$1,250.00')}
      />
      <LMPaymentDateListHorizontal loading paymentDates={DATES} />
    </Show>
    <Show name="Column">
      <LMPaymentDateListVertical
        paymentDates={DATES}
        paymentAmounts={DATES.map(() => ({ amount: 1250, currency: 'USD' }))}
      />
    </Show>
    <Show name="Large amounts">
      <LMLargeAmount amount={1234.5} countryCode="US" />
      <LMLargeAmount amount={1234.5} countryCode="FR" />
    </Show>
  </View>
);
