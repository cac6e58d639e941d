export const LOGIN_METHODS = {
  email: 'EMAIL',
  touch: 'TOUCH',
  pin: 'PIN',
} as const;

/** For a name outside the language tables, which hold the same. */
export const APPLE_UNLOCKING_TECH = {
  FACE_ID: 'Face ID',
  TOUCH_ID: 'Touch ID',
} as const;

/** Stands for the user while the app is browsed as a guest. */
export const GUEST_EMAIL = 'guest@lumora.example';
