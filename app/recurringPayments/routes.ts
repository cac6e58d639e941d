import { cardWithHeader, sheet, untitledCard } from '../navigation/presets';
import { unbuilt } from '../navigation/route';

export const recurringPaymentsRoutes = {
  recurringPaymentsList: unbuilt(cardWithHeader),
  recurringPaymentsDetails: unbuilt(cardWithHeader),
  agreementChangePaymentMethod: unbuilt(untitledCard),
  cancelRecurringPaymentBottomSheet: unbuilt(sheet),
};
