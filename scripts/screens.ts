import { listFeatures } from '#/e2e/support/screenTable';
import { runJourneys } from './runJourneys';

const [feature, route] = process.argv.slice(2);

if (!feature || listFeatures().includes(feature)) {
  runJourneys('e2e/screens.journey.ts', [], { FEATURE: feature, ROUTE: route });
} else {
  console.log(`Usage: npm run screens -- [${listFeatures().join('|')}] [part of a route's name]`);
  process.exitCode = 1;
}
