/*
 * Draws a bell and, when something is unread, a badge with the count at its upper right.
 */
import { View } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { IconProps } from './Glyph';

type Props = IconProps & { unreadNumber?: number };

/**
 * A count of zero or below shows no badge. The bell is drawn at `size` itself, so a style that
 * resizes the box doesn't scale it.
 */
export function InboxNotificationsIcon({ size = 24, style, testID, unreadNumber = 0 }: Props) {
  return (
    <View
      style={[{ position: 'relative', aspectRatio: 1, width: size, height: size }, style]}
      testID={testID}
    >
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Path
          d="M4.5 15.5v-5.8a7.5 7.5 0 0 1 15 0v5.8h2.5a1 1 0 0 1 1 1v1a1 1 0 0 1-1 1h-20a1 1 0 0 1-1-1v-1a1 1 0 0 1 1-1ZM12 23.3a3.3 3.3 0 0 0 3.3-3.3h-6.6a3.3 3.3 0 0 0 3.3 3.3Z"
          fill="black"
          fillRule="evenodd"
        />
      </Svg>
      {unreadNumber > 0 ? <UnreadBadge count={unreadNumber} /> : null}
    </View>
  );
}

/**
 * The outer view is a white rim of 2 and the inner one the coloured pill, 4 smaller each way. The
 * badge hangs outside the bell's box, so a parent that clips its overflow would cut it.
 */
function UnreadBadge({ count }: { count: number }) {
  // 9 shows as "9", 10 as "9+". The wide badge grows by 6 and moves 6 further right, so its left
  // edge stays put.
  const isWide = count > 9;
  return (
    <View
      style={[
        s.absolute,
        {
          width: isWide ? 26 : 20,
          height: 20,
          right: isWide ? -16 : -10,
          top: -4,
          borderWidth: 2,
          borderColor: palette.white,
          borderRadius: 10,
        },
      ]}
    >
      <View
        style={[
          s.absolute,
          {
            width: isWide ? 22 : 16,
            height: 16,
            backgroundColor: palette.accessory5,
            borderRadius: 8,
          },
        ]}
      >
        <LMText maxFontSizeMultiplier={1} style={[s.f7, s.b, s.tc, s.white, s.asc, { top: -3 }]}>
          {isWide ? '9+' : count}
        </LMText>
      </View>
    </View>
  );
}
