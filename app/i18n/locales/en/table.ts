import type { LocaleTable } from '../LocaleTable';
import { errors } from './errors';
import { launch } from './launch';

export const table: LocaleTable = {
  appName: '{{appName}}',
  repayment: 'instalment',
  authorise: 'authorise',
  errors,
  launch,
};
