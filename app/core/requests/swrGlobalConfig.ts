import { environment } from '#/core/config/environment';

/** Configuration of the screens' data cache. Missing and forbidden data are answers, not faults. */
export const swrGlobalConfig = {
  onError: (error: unknown, key: string) => {
    const { status } = Object(error);
    if (!environment.isDev || status === 403 || status === 404) return;
    // oxlint-disable-next-line no-console -- for developers only
    console.warn(`Loading ${key} failed: ${JSON.stringify(error)}`, error);
  },
};
