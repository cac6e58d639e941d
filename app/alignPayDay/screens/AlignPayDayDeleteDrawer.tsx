/*
 * Asks the consumer to confirm turning off the preferred payment day. The button logs the click
 * and dispatches the deletion, and shows as loading for as long as useIsLoading says so. Nothing
 * here closes the sheet or handles the outcome.
 */
import { analyticsEventNames } from '../../analytics/eventNames';
import { amplitudeClient } from '../../analytics/facade';
import { LMButton } from '../../sharedComponents/buttons/LMButton';
import { LMBottomSheetDynamicV2 } from '../../sharedComponents/sheets/LMBottomSheetDynamicV2';
import { useAppDispatch } from '../../state/hooks';
import { deleteAlignPayDay } from '../actions';
import { SheetWords } from '../components/SheetWords';
import { useIsLoading } from '../hooks';

export const AlignPayDayDeleteDrawer = () => {
  const dispatch = useAppDispatch();
  const isLoading = useIsLoading();

  const turnOff = () => {
    // Logged before the request, so the event counts presses, whether or not the deletion then
    // succeeds.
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
