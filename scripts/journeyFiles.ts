import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';

const ENDING = '.journey.ts';

/** The files of journeys in the topics' folders, by their names: `inbox` is e2e/wholeApp/inbox.journey.ts. */
export const journeyFiles = readdirSync('e2e', { recursive: true, encoding: 'utf8' })
  .filter(file => file.endsWith(ENDING) && basename(file) !== file)
  .map(file => ({ name: basename(file, ENDING), path: join('e2e', file) }));
