/**
 * Lint rules for imports. `app/floors`: they run from the shell through the features down to the core.
 * `app/paths`: one that leaves its folder starts with `#/`, one that stays inside is relative.
 */
const path = require('node:path');

const ROOT = path.join(__dirname, '../..');

/** What lies outside `app/` counts as core. */
const FLOORS = { core: 0, features: 1, shell: 2 };

/** How many folders deep a feature lies, and a folder of core. The shell is one, and so is each folder beside `app/`. */
const DEPTHS = { features: 3, core: 2 };

/** These say who is signed in, which every floor has to know. */
const SESSION = new Set([
  'features/comingIn/auth/actions',
  'features/comingIn/auth/selectors',
  'features/account/consumer/selectors',
  'features/service/device/selectors',
]);

/** A file as `#/` names it. */
const nameOf = file =>
  path
    .relative(ROOT, file)
    .split(path.sep)
    .join('/')
    .replace(/^app\//, '');

const floorOf = name => FLOORS[name.split('/')[0]] ?? 0;

const folderOf = name => {
  const steps = name.split('/');
  return steps.slice(0, DEPTHS[steps[0]] ?? 1).join('/');
};

/** Calls `check` with each import of a file of the project. */
const visitImports = check => ({
  create(context) {
    const own = nameOf(context.filename);
    const visit = node => {
      const source = node.source?.value;
      if (!/^(\.|#\/)/.test(source ?? '')) return;
      const file = source.startsWith('#/')
        ? path.join(ROOT, source.slice(2))
        : path.resolve(context.filename, '..', source);
      const message = check({ node, source, own, target: nameOf(file) });
      if (message) context.report({ node: node.source, message });
    };
    return {
      ImportDeclaration: visit,
      ImportExpression: visit,
      ExportNamedDeclaration: visit,
      ExportAllDeclaration: visit,
    };
  },
});

const floors = visitImports(({ node, own, target }) => {
  if ((node.importKind ?? node.exportKind) === 'type') return undefined;
  if (floorOf(target) <= floorOf(own) || SESSION.has(target)) return undefined;
  return `Imports run down: ${folderOf(target)} stands above this file.`;
});

const paths = visitImports(({ source, own, target }) => {
  if (folderOf(own) !== folderOf(target)) {
    return source === `#/${target}` ? undefined : `Write it as '#/${target}'.`;
  }
  return source.startsWith('.') ? undefined : 'Inside a folder imports are relative.';
});

module.exports = { meta: { name: 'app' }, rules: { floors, paths } };
