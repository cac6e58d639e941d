import { View } from 'react-native';

import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMDottedLine } from '#/core/sharedComponents/rows/LMDottedLine';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { setAlignPayDay } from '../actions';
import { outline } from '../components/outline';
import { PayDayPage } from '../components/PayDayPage';
import { TimeLineInfo } from '../components/TimeLineInfo';
import {
  useAlignPayDayData,
  useInstalmentCount,
  useIsEntryPointIterable,
  useIsLoading,
} from '../hooks';
import type { PayDay } from '../types';
import { getWeekdayName } from '../weekdays';

interface Props extends Pick<ScreenProps, 'route'> {
  day: PayDay;
}

const Fact = ({ labelId, value }: { labelId: string; value: string | number }) => (
  <LMText style={[s.f5, s.mb1]}>
    <LMText I18nId={labelId} style={s.b} /> {value}
  </LMText>
);

export const AlignPayDayConfirm = ({ day, route }: Props) => {
  const dispatch = useAppDispatch();
  const { preferredPaymentDay } = useAlignPayDayData();
  const isFromMarketing = useIsEntryPointIterable();
  const isLoading = useIsLoading();
  const instalmentCount = useInstalmentCount();

  const confirm = () => {
    amplitudeClient.logEventWithProps(
      isFromMarketing
        ? analyticsEventNames.POP_UP_OK_BUTTON_CLICKED
        : analyticsEventNames.SETTING_OK_BUTTON_CLICKED,
      { preferredDay: day, routeName: route, previousChoice: preferredPaymentDay },
    );
    dispatch(setAlignPayDay(day));
  };

  return (
    <PayDayPage
      titleId="consumer.alignPayDay.confirm.title"
      button={
        <LMButton
          semiRounded
          I18nId="consumer.alignPayDay.confirm.cta"
          loading={isLoading}
          onPress={confirm}
          testID="confirmButton"
        />
      }
    >
      <Fact
        labelId="consumer.alignPayDay.confirm.info.recurrence"
        value={t('consumer.alignPayDay.confirm.info.recurrenceDetail')}
      />
      <Fact labelId="consumer.alignPayDay.confirm.info.preferredDay" value={getWeekdayName(day)} />
      <Fact labelId="consumer.alignPayDay.confirm.info.installmentCount" value={instalmentCount} />
      <LMDottedLine dotColor={palette.gray} style={s.mv3} />
      <LMText I18nId="consumer.alignPayDay.confirm.description1" style={s.f6} />
      <LMText I18nId="consumer.alignPayDay.confirm.description2" style={[s.f6, s.mt2, s.mb3]} />
      <View style={[outline, s.pa3]}>
        <TimeLineInfo day={day} />
      </View>
    </PayDayPage>
  );
};
