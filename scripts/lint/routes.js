/** Lint rule `routes/checked-params`: refuses the two ways around the types of a route's params. */
const OPENERS = new Set(['navigate', 'navigateReplace', 'push', 'replace']);

const isOpener = node =>
  node?.type === 'MemberExpression' &&
  node.object.name === 'NavigationService' &&
  OPENERS.has(node.property.name);

const create = context => ({
  ImportSpecifier(node) {
    if (node.imported.name !== 'useRoute') return;
    context.report({ node, message: "A route's params are the props of its screen." });
  },
  CallExpression(node) {
    if (!isOpener(node.arguments[0])) return;
    context.report({ node, message: 'Call it directly: handed on, it takes any params.' });
  },
});

module.exports = { meta: { name: 'routes' }, rules: { 'checked-params': { create } } };
