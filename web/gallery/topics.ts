import type { ComponentType } from 'react';

/** One file a topic, fetched when it is looked at. */
export const TOPICS: Readonly<Record<string, () => Promise<{ Topic: ComponentType }>>> = {
  basics: () => import('./topics/basics'),
  buttons: () => import('./topics/buttons'),
  logos: () => import('./topics/logos'),
  'text fields': () => import('./topics/textFields'),
  codes: () => import('./topics/codes'),
  'mobile numbers': () => import('./topics/mobileNumbers'),
  choices: () => import('./topics/choices'),
  dates: () => import('./topics/dates'),
  'card form': () => import('./topics/cardForm'),
  notices: () => import('./topics/notices'),
  panels: () => import('./topics/panels'),
  sheets: () => import('./topics/sheets'),
  containers: () => import('./topics/containers'),
  cards: () => import('./topics/cards'),
  instalments: () => import('./topics/instalments'),
  progress: () => import('./topics/progress'),
  rows: () => import('./topics/rows'),
  'payment methods': () => import('./topics/paymentMethods'),
  'card headers': () => import('./topics/cardHeaders'),
  addresses: () => import('./topics/addresses'),
  'editor preview': () => import('./topics/editorPreview'),
};
