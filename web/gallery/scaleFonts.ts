import { Dimensions, type ScaledSize } from 'react-native';

const PROPERTIES = ['font-size', 'line-height'] as const;
const IN_RULE = /(font-size|line-height): ?([\d.]+)px/g;

const scaleRules = (rules: CSSRuleList, scale: number) => {
  for (const rule of rules) {
    if (rule instanceof CSSStyleRule) scaleStyle(rule.style, scale);
    else if (rule instanceof CSSGroupingRule) scaleRules(rule.cssRules, scale);
  }
};

const scaleStyle = (style: CSSStyleDeclaration, scale: number) => {
  for (const property of PROPERTIES) {
    const value = style.getPropertyValue(property);
    if (value.endsWith('px')) style.setProperty(property, `${parseFloat(value) * scale}px`);
  }
};

/** Sizes that were written into an element, and what they have become. */
const done = new WeakMap<Element, string>();

const scaleElement = (element: Element, scale: number) => {
  if (!(element instanceof HTMLElement)) return;
  const state = () => PROPERTIES.map(name => element.style.getPropertyValue(name)).join();
  if (done.get(element) === state()) return;
  scaleStyle(element.style, scale);
  done.set(element, state());
};

const withScale = (size: ScaledSize, fontScale: number): ScaledSize => ({ ...size, fontScale });

/** Makes the browser treat texts as a phone does whose owner chose larger ones. Must run before anything is drawn. */
export const scaleFonts = (scale: number) => {
  if (scale === 1) return;

  for (const sheet of document.styleSheets) scaleRules(sheet.cssRules, scale);
  const { insertRule } = CSSStyleSheet.prototype;
  CSSStyleSheet.prototype.insertRule = function insertScaled(rule, index) {
    const scaled = rule.replace(IN_RULE, (_, name, size) => `${name}:${Number(size) * scale}px`);
    return insertRule.call(this, scaled, index);
  };

  new MutationObserver(changes => {
    for (const { type, target, addedNodes } of changes) {
      if (type === 'attributes') scaleElement(target as Element, scale);
      for (const node of addedNodes) {
        if (!(node instanceof Element)) continue;
        scaleElement(node, scale);
        node.querySelectorAll('[style]').forEach(inner => scaleElement(inner, scale));
      }
    }
  }).observe(document.body, { attributeFilter: ['style'], childList: true, subtree: true });

  const get = Dimensions.get.bind(Dimensions);
  const listen = Dimensions.addEventListener.bind(Dimensions);
  Dimensions.get = name => withScale(get(name), scale);
  Dimensions.addEventListener = (type, listener) =>
    listen(type, ({ window, screen }) =>
      listener({ window: withScale(window, scale), screen: withScale(screen, scale) }),
    );
};
