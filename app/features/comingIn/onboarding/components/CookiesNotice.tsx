import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';
import { sizes } from '#/core/styles/tachyons';

interface Props {
  /** Its link opens the cookies policy, whatever it names. */
  html: string;
  eventName: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

const linkStyle = {
  a: {
    color: palette.secondary,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    textDecorationColor: palette.secondary,
  },
} as const;

export const CookiesNotice = memo(function CookiesNotice({
  html,
  eventName,
  style,
  testID,
}: Props) {
  return (
    <LMHtmlText
      html={html}
      fontSize={sizes.f7}
      lineHeight={{ lineHeight: 20 }}
      color={palette.copyGray}
      tagsStyles={linkStyle}
      onLinkPress={() => {
        amplitudeClient.logEvent(eventName);
        NavigationService.navigate('cookiesPolicy');
      }}
      containerStyle={style}
      testID={testID}
    />
  );
});
