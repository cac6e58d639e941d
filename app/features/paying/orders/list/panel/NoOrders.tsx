import { settings } from '#/core/config/settings';
import { useAppSelector } from '#/core/state/hooks';
import { getHasOrders } from '../../selectors';
import { EmptyList } from '../rows/EmptyList';

/** Greets a consumer who has never ordered, and tells any other what this list lacks. */
export const NoOrders = ({ I18nId }: { I18nId: string }) => (
  <EmptyList
    I18nId={useAppSelector(getHasOrders) ? I18nId : 'orders.ordersManagement.firstTimeUser'}
    interpolationValues={{ appName: settings.appName }}
  />
);
