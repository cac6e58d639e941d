import { existsSync } from 'node:fs';

import { runJourneys } from './runJourneys';

const [name = '', only] = process.argv.slice(2);
const file = name.endsWith('.ts') ? name : `e2e/${name}.journey.ts`;

if (existsSync(file)) {
  runJourneys(file, only ? [`--test-name-pattern=${only}`] : []);
} else {
  console.log(`There is no ${file}. Usage: npm run journey -- <name> ['part of a journey's name']`);
  process.exitCode = 1;
}
