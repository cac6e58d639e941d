import type { ComponentType } from 'react';

/** One file a topic, fetched when it is looked at. */
export const TOPICS: Readonly<Record<string, () => Promise<{ Topic: ComponentType }>>> = {
  'text fields': () => import('./topics/textFields'),
  codes: () => import('./topics/codes'),
};
