import { useState } from 'react';
import { Dimensions, Image, ScrollView, View } from 'react-native';

import { isLargePhone } from '#/core/helpers/screen';
import type { ScreenProps } from '#/core/navigation/lazyScreen';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMBottomSheet, SheetFullHeight } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { LMTitleText } from '#/core/sharedComponents/text/LMTitleText';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { keptPictureUri } from '#/platform/views/keptPicture';
import type { MarketingMessage } from '../types';
import { useImageRatio } from '../useImageRatio';

interface Props extends Pick<ScreenProps, 'navigation'> {
  message: MarketingMessage;
}

const { width, height } = Dimensions.get('window');
const imageWidth = width - 2 * sizes.pa3;
/** What the headline, the button and the fine print need beside the scrolling text. */
const FIXED_PARTS_HEIGHT = 320;

const blackLinks = { a: { color: palette.black, textDecorationColor: palette.black } };
const bottomMargin = isLargePhone ? s.mb4 : s.mb3;

/** One rich message over the screen below. */
export const MessagingBottomSheet = ({ navigation, message }: Props) => {
  const { headline, bodyContent, ctaTitle, ctaLink, heroImage, finePrint } = message;
  const [contentHeight, setContentHeight] = useState(height);
  const isScrolling = contentHeight > SheetFullHeight - FIXED_PARTS_HEIGHT;
  const imageUri = heroImage ? keptPictureUri(heroImage) : undefined;
  const ratio = useImageRatio(imageUri);

  return (
    <LMBottomSheet navigation={navigation} hidePill showCloseButton fullScreen={isScrolling}>
      {isScrolling ? (
        <LMText numberOfLines={2} style={[s.f5, s.b]}>
          {headline}
        </LMText>
      ) : (
        <LMTitleText numberOfLines={2}>{headline}</LMTitleText>
      )}
      <ScrollView
        onContentSizeChange={(_width, measured) => setContentHeight(measured)}
        scrollEnabled={isScrolling}
        style={isScrolling ? s.flx_i : undefined}
      >
        {imageUri ? (
          <Image
            accessible={false}
            resizeMode="contain"
            source={{ uri: imageUri }}
            style={[s.mt3, s.br4, { width: imageWidth, height: imageWidth * ratio }]}
          />
        ) : null}
        <View style={s.mv3}>
          <LMHtmlText
            fontSize={sizes.f6}
            html={bodyContent}
            lineHeight={{ lineHeight: 24 }}
            tagsStyles={blackLinks}
          />
        </View>
      </ScrollView>
      <LMButton
        buttonV2
        fullWidth
        semiRounded
        onPress={() => openLinkingURL({ url: ctaLink })}
        style={finePrint ? undefined : bottomMargin}
      >
        {ctaTitle}
      </LMButton>
      {finePrint ? (
        <View style={[s.mt3, bottomMargin]}>
          <LMHtmlText
            color={palette.gray40}
            fontSize={sizes.f6}
            html={finePrint}
            tagsStyles={blackLinks}
          />
        </View>
      ) : null}
    </LMBottomSheet>
  );
};
