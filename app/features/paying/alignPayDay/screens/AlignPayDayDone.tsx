import { View } from 'react-native';

import { InfoIconBlack } from '#/core/icons/InfoIconBlack';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { s } from '#/core/styles/tachyons';
import { ThumbsUp } from '../components/ThumbsUp';
import type { PayDay } from '../types';
import { useFinishPass } from '../useFinishPass';
import { getWeekdayName } from '../weekdays';

export const AlignPayDayDone = ({ day }: { day: PayDay }) => {
  const finish = useFinishPass();
  return (
    <LMBottomSheetDynamicV2 onClose={finish}>
      <ThumbsUp />
      <LMTitleText I18nId="consumer.alignPayDay.done.title" style={[s.tc, s.mt3]} />
      <LMText I18nId="consumer.alignPayDay.done.subTitle" style={[s.f5, s.tc, s.mt2]}>
        {' '}
        <LMText style={s.b}>{`${getWeekdayName(day)}.`}</LMText>
      </LMText>
      <View style={[s.flx_row, s.aic, s.bg_gray96, s.br3, s.pa3, s.mv3]}>
        <InfoIconBlack size={20} />
        <LMText I18nId="consumer.alignPayDay.done.note" style={[s.f6, s.flx_i, s.ml3]} />
      </View>
      <LMButton semiRounded I18nId="consumer.alignPayDay.done.cta" onPress={finish} />
    </LMBottomSheetDynamicV2>
  );
};
