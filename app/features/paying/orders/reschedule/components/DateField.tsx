import { View } from 'react-native';

import { dateFormatter } from '#/core/i18n/dateFormatter';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThin } from '#/core/icons/ChevronIconThin';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  dates: readonly Date[];
  chosen: Date;
  onChoose: (date: Date) => void;
}

const toItem = (date: Date) => ({
  date,
  label: dateFormatter.formatWithI18n(date, dateFormatter.FORMAT_TYPE.DAY_OF_WEEK_AND_LONG),
});

export const DateField = ({ dates, chosen, onChoose }: Props) => {
  const selected = toItem(chosen);
  return (
    <View style={[s.mv3, s.pa3, s.ba, s.b__gray80, s.br3]}>
      <LMPickerNew
        items={dates.map(toItem)}
        selectedItem={selected}
        onItemSelected={({ date }) => onChoose(date)}
        containerTitle={t('orders.paymentRescheduleContainer.changeNext')}
        inputContainerTitle={
          <LMText I18nId="orders.paymentRescheduleContainer.paymentDate" style={[s.f7, s.gray40]} />
        }
        renderInput={() => (
          <View style={[s.flx_row, s.aic]}>
            <LMText style={[s.flx_i, s.f5]} testID="paymentDate">
              {selected.label}
            </LMText>
            {dates.length > 1 ? <ChevronIconThin direction="down" size={16} /> : null}
          </View>
        )}
      />
    </View>
  );
};
