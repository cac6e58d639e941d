import { useMemo } from 'react';
import { View, type ViewStyle } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { dayjs } from '#/core/i18n/dayjs';
import { CircleIcon } from '#/core/icons/CircleIcon';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { getSampleSchedule } from '../getSampleSchedule';
import { useInstalmentCount } from '../hooks';
import type { PayDay } from '../types';

const line: ViewStyle = { width: 2 };
/** Lifts the words to the middle of their circle. */
const words: ViewStyle = { marginTop: -2 };

export const TimeLineInfo = ({ day }: { day: PayDay }) => {
  const country = useAppSelector(getCountryCode);
  const count = useInstalmentCount();
  const dates = useMemo(() => getSampleSchedule(day, dayjs()).slice(0, count), [day, count]);

  return dates.map((date, index) => {
    const isLast = index === dates.length - 1;
    return (
      <View key={date.valueOf()} style={s.flx_row}>
        <View aria-hidden style={[s.aic, s.mr3]}>
          <CircleIcon radius={9} size={20} strokeColor={palette.black} strokeWidth={2} />
          {isLast ? null : <View style={[s.flx_i, s.bg_gray80, line]} />}
        </View>
        <View style={[s.flx_i, words, !isLast && s.pb3]}>
          {index === 0 ? (
            <LMText I18nId="consumer.alignPayDay.confirm.today" style={[s.f5, s.b, s.mb2]} />
          ) : (
            <>
              <LMText style={[s.f5, s.b]}>
                {dateFormatter.formatAsOrderDateFull(date, country)}
              </LMText>
              <LMText
                I18nId="consumer.alignPayDay.confirm.info.recurrenceDetail"
                style={[s.f6, s.gray50]}
              />
            </>
          )}
        </View>
      </View>
    );
  });
};
