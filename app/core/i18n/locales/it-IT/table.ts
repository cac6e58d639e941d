import type { LocaleTable } from '../LocaleTable';

export const table: LocaleTable = {
  appName: '{{appName}}',
  search: { bar: { placeholder: 'Cerca marchi, negozi…' } },
};
