import { navigateToLumoraCard, navigateToLumoraCardPaymentList } from '#/core/navigation/actions';
import { NavigationService } from '#/core/navigation/NavigationService';
import { getStore } from '#/core/state/storeHolder';
import { setLumoraCardPin } from '#/features/inStore/lumoraCard/actions';
import { showHelpCenter } from '#/features/service/helpCentre/actions';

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
