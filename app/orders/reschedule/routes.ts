import { modal, untitledCard } from '../../navigation/presets';
import { unbuilt } from '../../navigation/route';

export const orderRescheduleRoutes = {
  paymentReschedulerNew: unbuilt(untitledCard),
  paymentReschedulingUnavailableNew: unbuilt(untitledCard),
  paymentReschedulerConsumerLending: unbuilt(untitledCard),
  paymentReschedulingHelpWebView: unbuilt(modal),
};
