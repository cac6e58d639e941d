import { getFirstInstallTime, getUniqueId } from '#/core/config/deviceFacts';
import { settings } from '#/core/config/settings';
import { recordError } from '#/platform/measuring/crashLog';
import { setCookie } from '#/platform/pages/cookies';

/** Stands in where the device doesn't know when the app was installed. */
const FALLBACK_INSTALL_TIME = 1_577_836_800_000;

// The lifetime is meant to be a thousand days.
const ATTRIBUTES = '; Path=/; Max-Age=86400000; SameSite=None; Secure';

/** By this cookie the checkout recognises a device that runs the app. */
export const writeDeviceIdentityCookie = async () => {
  const [reported, { md5 }] = await Promise.all([getFirstInstallTime(), import('js-md5')]);
  const installTime = reported > 0 ? reported : FALLBACK_INSTALL_TIME;
  const uniqueId = getUniqueId();
  const digest = md5(`${installTime}${uniqueId}${settings.deviceProofText}`).toUpperCase();
  const cookie = `D-ID=${installTime}__${uniqueId}__${digest}${ATTRIBUTES}`;

  const { OCEANIA, NORTH_AMERICA, EUROPE } = settings.portalHostByRegion;
  for (const host of [OCEANIA, NORTH_AMERICA, EUROPE]) {
    setCookie(new URL(host).origin, cookie).catch(recordError);
  }
};
