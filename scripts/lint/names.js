/** Lint rule `names/are-texts`: what screen readers say is in the consumer's language. */
const SPOKEN = new Set(['accessibilityLabel', 'accessibilityHint', 'aria-label']);

/** Makers, and what only developers see. */
const SAME_EVERYWHERE = new Set(['Apple Pay', 'Nuvra', 'Developer menu']);

const create = context => {
  const check = (node, name, value) => {
    if (!SPOKEN.has(name) || typeof value?.value !== 'string') return;
    if (SAME_EVERYWHERE.has(value.value)) return;
    context.report({ node, message: 'Screen readers say it: take a text. An id is a testID.' });
  };
  return {
    JSXAttribute: node => check(node, node.name.name, node.value),
    Property: node => check(node, node.key.name, node.value),
    AssignmentPattern: node => check(node, node.left.name, node.right),
  };
};

module.exports = { meta: { name: 'names' }, rules: { 'are-texts': { create } } };
