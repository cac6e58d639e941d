import { type AuView, chooseView, type ViewFacts } from './chooseView';

const REJECTED: ViewFacts = {
  isVerified: false,
  isFailed: false,
  hasSoftChance: true,
  isCreditHeaderDue: true,
  mayEdit: true,
  softComplete: true,
  toHard: false,
  wantsToEdit: false,
};

test.each<[Partial<ViewFacts>, AuView]>([
  [{}, 'creditHeader'],
  [{ isVerified: true, toHard: true }, 'success'],
  [{ isFailed: true, hasSoftChance: false }, 'failed'],
  [{ hasSoftChance: false, wantsToEdit: true }, 'hardId'],
  [{ toHard: true, wantsToEdit: true }, 'hardId'],
  [{ softComplete: false }, 'edit'],
  [{ wantsToEdit: true }, 'edit'],
  [{ isCreditHeaderDue: false }, 'review'],
  [{ mayEdit: false }, 'creditHeader'],
  [{ mayEdit: false, isCreditHeaderDue: false }, 'hardId'],
  [{ mayEdit: false, softComplete: false }, 'hardId'],
  [{ mayEdit: false, wantsToEdit: true }, 'hardId'],
])('a rejected profile with %j shows %s', (facts, view) => {
  expect(chooseView({ ...REJECTED, ...facts })).toBe(view);
});
