import { settings } from '#/core/config/settings';
import { toCents } from '#/core/i18n/cents';

/** The partner wants the brackets of the last key as they are. The project may come from a link. */
export const getCheckoutAddress = (amount: string, projectId: string, consumerId: string) =>
  `${settings.patchCheckoutLink}?total_price=${toCents(amount)}` +
  `&project_id=${encodeURIComponent(projectId)}` +
  `&metadata[consumer_uuid]=${encodeURIComponent(consumerId)}`;
