/** Language tags as "fr-CA", most preferred first. */
export const getDeviceLanguages = (): string[] => [...navigator.languages];
