/*
 * Checks translated texts after a change of locale, including the placeholder for a missing key,
 * and an English date from dayjs.
 */
import dayjs from 'dayjs';

import { setSettings } from '../shell/settings';
import type { AppSettings } from '../shell/settings';
import { t } from './I18n';
import { setLocale } from './locale';

beforeAll(() => setSettings({ appName: 'Lumora', membershipName: 'Crest' } as AppSettings));

test('a', async () => {
  await setLocale('en-CA');
  expect(t('errors.amexNotEligible')).toBe('Cannot use American Express with Lumora');
  expect(t('nope.x')).toBe('[missing "en-CA.nope.x" translation]');
  // The Do token, which gives '5th', comes from this plugin.
  dayjs.extend(require('dayjs/plugin/advancedFormat'));
  expect(dayjs('2024-03-05').format('Do MMMM')).toBe('5th March');
});
