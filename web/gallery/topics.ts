import type { ComponentType } from 'react';

/** One file a topic, fetched when it is looked at. */
export const TOPICS: Readonly<Record<string, () => Promise<{ Topic: ComponentType }>>> = {
  basics: () => import('./topics/basics'),
  buttons: () => import('./topics/buttons'),
  logos: () => import('./topics/logos'),
  'text fields': () => import('./topics/textFields'),
  codes: () => import('./topics/codes'),
};
