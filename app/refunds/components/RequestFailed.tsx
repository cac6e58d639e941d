import { t } from '../../i18n/I18n';
import { LMLoadingContainer } from '../../sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '../../sharedComponents/containers/pageMargins';

export const RequestFailed = () => (
  <LMLoadingContainer
    scroll
    header={t('orders.refunds.orphan.error.title')}
    subheader={t('orders.refunds.orphan.error.text')}
    style={pageMargins}
  />
);
