/*
 * Lists the reasons a step offers, and on a press stores the chosen one and moves on to the
 * amount, taking the order along.
 */
import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { ChoiceRow } from '#/core/sharedComponents/rows/ChoiceRow';
import { useAppDispatch } from '#/core/state/hooks';
import type { ReasonType } from '../actions';
import type { ReportStepProps } from '../types';

interface Props extends ReportStepProps {
  /**
   * The type is also the row's key, so it may stand in a list just once.
   */
  reasons: [type: ReasonType, textId: string][];
}

export const ReasonRows = ({ order, reasons }: Props) => {
  const dispatch = useAppDispatch();
  const choose = (type: ReasonType) => {
    // The reason is itself the action type, so it needs no fields; the reducer puts it into the
    // form.
    dispatch({ type });
    NavigationService.navigate('chooseAmount', { order });
    // The reports of all orders are counted under this name.
    amplitudeClient.logEvent('Order - Report Problem Single Use Card Continue Button');
  };
  return reasons.map(([type, textId]) => (
    <ChoiceRow key={type} I18nId={textId} onPress={() => choose(type)} />
  ));
};
