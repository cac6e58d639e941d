import {
  defaultHTMLElementModels,
  defaultSystemFonts,
  HTMLContentModel,
  HTMLElementModel,
  type MixedStyleRecord,
  RenderHTML,
  type RenderHTMLProps,
  type RenderersProps,
} from '@native-html/render';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';

import { fontFamilies } from '#/core/styles/fontFamilies';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
// oxlint-disable-next-line app/floors -- a link in a text opens as every other link does
import { openLinkingURL, type OpenLinkOptions } from '#/features/service/links/openUrl';

export interface HtmlViewProps extends Omit<RenderHTMLProps, 'source' | 'contentWidth'> {
  html: string;
  fontSize?: number;
  /** A style that holds a line height. */
  lineHeight?: StyleProp<TextStyle>;
  color?: string;
  containerStyle?: StyleProp<TextStyle>;
  onLinkPress?: RenderersProps['a']['onPress'];
  openLinkingURLProps?: Partial<OpenLinkOptions>;
}

const SYSTEM_FONTS = [...defaultSystemFonts, fontFamilies.regular];

const ELEMENT_MODELS = {
  // Without the underline of its own, a caller's style for links is all that they have.
  a: defaultHTMLElementModels.a.extend({ getMixedUAStyles: undefined }),
  box: HTMLElementModel.fromCustomModel({ tagName: 'box', contentModel: HTMLContentModel.block }),
};

const TAGS_STYLES: MixedStyleRecord = {
  box: {
    borderColor: palette.midGray,
    borderRadius: sizes.br3,
    borderWidth: 1,
    padding: sizes.pa3,
  },
  a: {
    color: palette.secondary,
    textDecorationLine: 'underline',
    textDecorationColor: palette.secondary,
  },
};

const HtmlView = ({
  html,
  fontSize = sizes.f5,
  lineHeight = s.lh_f5,
  color = palette.black,
  containerStyle,
  tagsStyles,
  classesStyles,
  onLinkPress,
  openLinkingURLProps,
  ...rest
}: HtmlViewProps) => {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html }), [html]);
  const allTagsStyles = useMemo(() => ({ ...TAGS_STYLES, ...tagsStyles }), [tagsStyles]);
  // A new one has the whole text read anew.
  const baseStyle = useMemo(
    () =>
      ({
        fontSize,
        color,
        ...StyleSheet.flatten(containerStyle),
        ...StyleSheet.flatten(lineHeight),
        fontFamily: fontFamilies.regular,
      }) as RenderHTMLProps['baseStyle'],
    [fontSize, color, containerStyle, lineHeight],
  );

  const renderersProps = useMemo(() => {
    const openLink: RenderersProps['a']['onPress'] = (_event, url) => {
      openLinkingURL({ url, ...openLinkingURLProps });
    };
    return { a: { onPress: onLinkPress ?? openLink } };
  }, [onLinkPress, openLinkingURLProps]);
  return (
    <RenderHTML
      {...rest}
      source={source}
      contentWidth={width}
      baseStyle={baseStyle}
      systemFonts={SYSTEM_FONTS}
      customHTMLElementModels={ELEMENT_MODELS}
      tagsStyles={allTagsStyles}
      classesStyles={classesStyles}
      enableExperimentalMarginCollapsing
      renderersProps={renderersProps}
    />
  );
};

export default HtmlView;
