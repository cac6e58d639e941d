import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { SheetWords } from '../components/SheetWords';
import { useFinishPass } from '../useFinishPass';

export const AlignPayDayError = () => {
  const finish = useFinishPass(() =>
    amplitudeClient.logEvent(analyticsEventNames.CLOSE_BUTTON_CLICKED),
  );
  return (
    <LMBottomSheetDynamicV2 onClose={finish}>
      <SheetWords
        titleId="consumer.alignPayDay.error.title"
        textId="consumer.alignPayDay.error.descriptionGoneWrong"
      />
      <LMButton semiRounded I18nId="consumer.alignPayDay.error.ctaClose" onPress={finish} />
    </LMBottomSheetDynamicV2>
  );
};
