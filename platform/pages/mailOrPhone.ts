import { recordError } from '../measuring/crashLog';
import { openURL } from '../system/linking';

/**
 * Follows a link to the mail program or the dialler. Only pages of the service and of banks may have one: a shop, or an
 * ad in it, could ask again and again without a tap.
 */
export const openMailOrPhone = (url: string) => {
  if (/^(mailto|tel):/i.test(url)) openURL(url).catch(recordError);
};
