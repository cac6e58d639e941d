/** Country of the device's region setting, as "AU". */
export const getDeviceCountry = (): string | null =>
  new Intl.Locale(navigator.language).region ?? null;

export const usesMetricSystem = (): boolean => !['US', 'GB'].includes(getDeviceCountry() ?? '');
