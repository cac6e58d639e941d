export const BIOMETRICS_NAMESPACE = 'biometrics';
export const DEBUGGING_BIOMETRICS_NAMESPACE = `debugging.${BIOMETRICS_NAMESPACE}` as const;
