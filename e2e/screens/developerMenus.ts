/*
 * Rows for the developers' menus, opened by route as jordan: the secret menu, flag overrides, code
 * pushes and a GPS position set by hand.
 */
import type { Screen } from '../support/screenTable';

export const screens: Screen[] = [
  { route: 'secretMenu', consumer: 'jordan', see: ['Show me the secrets', 'Deep Linking'] },
  { route: 'debugFeatureFlags', consumer: 'jordan', see: ['Set overrides', 'false'] },
  { route: 'codepush', consumer: 'jordan', see: 'Pull Requests' },
  { route: 'customGPSLocation', consumer: 'jordan', see: ['Set your GPS location', 'Map'] },
];
