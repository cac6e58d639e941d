import { analyticsEventNames } from '#/core/analytics/eventNames';
import { amplitudeClient } from '#/core/analytics/facade';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheetDynamicV2 } from '#/core/sharedComponents/sheets/LMBottomSheetDynamicV2';
import { useAppDispatch } from '#/core/state/hooks';
import { deleteAlignPayDay } from '../actions';
import { SheetWords } from '../components/SheetWords';
import { useIsLoading } from '../hooks';

export const AlignPayDayDeleteDrawer = () => {
  const dispatch = useAppDispatch();
  const isLoading = useIsLoading();

  const turnOff = () => {
    amplitudeClient.logEventWithProps(
      analyticsEventNames.TURNOFF_PREFERRED_PAYMENT_DAY_CLICKED,
      {},
    );
    dispatch(deleteAlignPayDay());
  };

  return (
    <LMBottomSheetDynamicV2>
      <SheetWords
        titleId="consumer.alignPayDay.deleteDrawer.title"
        textId="consumer.alignPayDay.deleteDrawer.content"
      />
      <LMButton
        semiRounded
        I18nId="consumer.alignPayDay.deleteDrawer.cta"
        loading={isLoading}
        onPress={turnOff}
      />
    </LMBottomSheetDynamicV2>
  );
};
