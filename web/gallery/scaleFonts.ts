import {
  Dimensions,
  type ScaledSize,
  StyleSheet,
  Text,
  TextInput,
  type TextInputProps,
  type TextStyle,
} from 'react-native';

type CreateElement = (type: unknown, props: TextInputProps | null, ...rest: unknown[]) => unknown;

const withScale = (size: ScaledSize, fontScale: number): ScaledSize => ({ ...size, fontScale });

const scaleText = (props: TextInputProps | null, scale: number): TextInputProps => {
  const { allowFontScaling = true, maxFontSizeMultiplier, style } = props ?? {};
  const factor = allowFontScaling ? Math.min(scale, maxFontSizeMultiplier || scale) : 1;
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const scaled: TextStyle = {};
  if (fontSize) scaled.fontSize = fontSize * factor;
  if (lineHeight) scaled.lineHeight = lineHeight * factor;
  return { ...props, style: [style, scaled] };
};

/** Texts that name no size take theirs from one rule of the browser's form of React Native. */
const scaleDefaultSize = (scale: number) => {
  for (const sheet of document.styleSheets) {
    for (const rule of sheet.cssRules) {
      if (!(rule instanceof CSSStyleRule) || !rule.selectorText.startsWith('.css-text')) continue;
      const { fontSize } = rule.style;
      if (fontSize.endsWith('px')) rule.style.fontSize = `${parseFloat(fontSize) * scale}px`;
    }
  }
};

/**
 * Makes the browser draw texts as a phone does whose owner chose larger ones: with the limits that components set,
 * and telling the scale to those that ask for it. Must run before anything is drawn.
 */
export const scaleFonts = (scale: number) => {
  if (scale === 1) return;
  scaleDefaultSize(scale);

  const makers: Record<string, CreateElement>[] = [
    require('react'),
    require('react/jsx-runtime'),
    require('react/jsx-dev-runtime'),
  ];
  for (const maker of makers) {
    for (const name of ['createElement', 'jsx', 'jsxs', 'jsxDEV']) {
      const create = maker[name];
      if (!create) continue;
      maker[name] = (type, props, ...rest) =>
        create(
          type,
          type === Text || type === TextInput ? scaleText(props, scale) : props,
          ...rest,
        );
    }
  }

  const get = Dimensions.get.bind(Dimensions);
  const listen = Dimensions.addEventListener.bind(Dimensions);
  Dimensions.get = name => withScale(get(name), scale);
  Dimensions.addEventListener = (type, listener) =>
    listen(type, ({ window, screen }) =>
      listener({ window: withScale(window, scale), screen: withScale(screen, scale) }),
    );
};
