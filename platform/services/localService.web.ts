import { settings } from '#/core/config/settings';
import { type RequestOptions, sendRequest } from '#/core/requests/transport';

/** Asks a service that the local back-end plays, by its path there or by its whole address. */
export const askLocalService = async <Answer>(
  address: string,
  options: RequestOptions = {},
): Promise<Answer> => {
  const { href } = new URL(address, settings.serverHostsByRegion[settings.defaultRegion]);
  const response = await sendRequest(href, options);
  if (!response.ok) throw new Error(`The service answered ${response.status}.`);
  return response.json();
};
