/*
 * Holds the English profile greeting, where a name of Sam gives "Hi Sam".
 */
import type { LocaleTable } from '../LocaleTable';

export const profile: LocaleTable = {
  header: 'Hi {{name}}',
};
