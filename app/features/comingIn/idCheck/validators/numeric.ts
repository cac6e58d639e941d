export const numeric = /^\d+$/;
