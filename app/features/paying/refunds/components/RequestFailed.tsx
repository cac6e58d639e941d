/*
 * Fills a screen with the flow's shared error message; it takes no props, so the text is the same
 * whichever request failed.
 */
import { t } from '#/core/i18n/I18n';
import { LMLoadingContainer } from '#/core/sharedComponents/containers/LMLoadingContainer';
import { pageMargins } from '#/core/sharedComponents/containers/pageMargins';

export const RequestFailed = () => (
  <LMLoadingContainer
    scroll
    header={t('orders.refunds.orphan.error.title')}
    subheader={t('orders.refunds.orphan.error.text')}
    style={pageMargins}
  />
);
