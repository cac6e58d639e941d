/*
 * Shows the cookies text as HTML with a styled link; a press on it logs the caller's event and
 * opens the policy screen.
 */
import { memo } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { amplitudeClient } from '../../analytics/facade';
import { NavigationService } from '../../navigation/NavigationService';
import { LMHtmlText } from '../../sharedComponents/text/LMHtmlText';
import { palette } from '../../styles/palette';
import { sizes } from '../../styles/tachyons';

interface Props {
  /** Its link opens the cookies policy, whatever it names. */
  html: string;
  /**
   * Names the event of a link press, so each place that shows the notice can be told apart.
   */
  eventName: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const linkStyle = {
  a: {
    color: palette.secondary,
    fontWeight: 'bold',
    textDecorationLine: 'underline',
    textDecorationColor: palette.secondary,
  },
} as const;

/**
 * Skips a render while the props are shallowly equal, which a style object made anew by the parent
 * would defeat.
 */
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
