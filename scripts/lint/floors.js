/** Lint rule `app/floors`: imports run from the top through the features down to the ground. */
const path = require('node:path');

const GROUND = new Set([
  'analytics',
  'config',
  'constants',
  'errors',
  'featureFlags',
  'helpers',
  'i18n',
  'icons',
  'images',
  'navigation',
  'requests',
  'sharedComponents',
  'state',
  'styles',
]);
const TOP = new Set(['navigators', 'postLogin', 'shell', 'tracking']);

/** These say who is signed in, which every floor has to know. */
const SESSION = new Set([
  'auth/actions',
  'auth/selectors',
  'consumer/selectors',
  'device/selectors',
]);

const APP = path.join(__dirname, '../../app');

const stepsInApp = file => path.relative(APP, file).split(path.sep);

/** Every folder that isn't listed is a feature; what lies outside `app/` counts as ground. */
const floorOf = ([folder]) => {
  if (folder === '..' || GROUND.has(folder)) return 0;
  return TOP.has(folder) ? 2 : 1;
};

const create = context => {
  const ownFloor = floorOf(stepsInApp(context.filename));
  const check = ({ source, importKind, exportKind }) => {
    if (!source?.value?.startsWith('.') || (importKind ?? exportKind) === 'type') return;
    const target = stepsInApp(path.resolve(context.filename, '..', source.value));
    if (floorOf(target) <= ownFloor || SESSION.has(target.join('/'))) return;
    context.report({
      node: source,
      message: `Imports run down: app/${target[0]} stands above this file.`,
    });
  };
  return {
    ImportDeclaration: check,
    ImportExpression: check,
    ExportNamedDeclaration: check,
    ExportAllDeclaration: check,
  };
};

module.exports = { meta: { name: 'app' }, rules: { floors: { create } } };
