import { showHelpCenter } from '../helpCentre/actions';
import { setLumoraCardPin } from '../lumoraCard/actions';
import { navigateToLumoraCard, navigateToLumoraCardPaymentList } from '../navigation/actions';
import { NavigationService } from '../navigation/NavigationService';
import { getStore } from '../state/storeHolder';

/** Where the consumer can do something about a failure. */
export const remedies = {
  orders: () => {
    NavigationService.popToTop();
    NavigationService.navigate('ordersManagement');
  },
  paymentList: () => NavigationService.dispatch(navigateToLumoraCardPaymentList()),
  cardTab: () => NavigationService.dispatch(navigateToLumoraCard()),
  helpCentre: () => void getStore().dispatch(showHelpCenter()),
  pin: () => void getStore().dispatch(setLumoraCardPin()),
};

type Remedy = keyof typeof remedies;

/** Makes a call to action from the failures that each remedy is for. */
export const remedyFor =
  (failures: Partial<Record<Remedy, readonly unknown[]>>, otherwise: Remedy) =>
  (failure: unknown) => {
    const names = Object.keys(failures) as Remedy[];
    remedies[names.find(name => failures[name]?.includes(failure)) ?? otherwise]();
  };
