import { t } from '../../i18n/I18n';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';

export const RequestFailed = () => (
  <LMLoadingContainer
    scroll
    header={t('orders.refunds.orphan.error.title')}
    subheader={t('orders.refunds.orphan.error.text')}
  />
);
