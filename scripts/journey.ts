import { journeyFiles } from './journeyFiles';
import { runJourneys } from './runJourneys';

const [name, only] = process.argv.slice(2);
const file = journeyFiles.find(each => each.name === name || each.path === name);

if (file) {
  runJourneys(file.path, only ? [`--test-name-pattern=${only}`] : []);
} else {
  console.log(`Usage: npm run journey -- <name> ['part of a journey's name']`);
  console.log(`Names: ${journeyFiles.map(each => each.name).join(', ')}`);
  process.exitCode = 1;
}
