import { isIOS } from '#/core/helpers/platform';
import { recordError } from '#/platform/measuring/crashLog';
import { openURL } from '#/platform/system/linking';

const openOutside = (url: string) => {
  openURL(url).catch(recordError);
};

export const openEmail = (address: string) => openOutside(`mailto:${address}`);

export const openPhoneNumber = (number: string) =>
  openOutside(`${isIOS ? 'tel://' : 'tel:'}${number}`);
