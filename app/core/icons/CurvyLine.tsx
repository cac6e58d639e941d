/*
 * Draws a yellow squiggle of fixed size inside a view that takes the caller's style.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

export function CurvyLine({ style }: { style?: StyleProp<ViewStyle> }) {
  // The style reaches just the outer view: a larger width adds room but doesn't stretch the line.
  // The path is a filled outline about 0.8 thick, so `fill` colours it, not a stroke.
  return (
    <View style={style}>
      <Svg width={30} height={21} viewBox="0 0 30 21" fill="none">
        <Path
          d="M2.06 7.42q-.88-2.08-1.06-6.83a.4 .4 0 0 0-.8 .02q.18 4.91 1.12 7.12 1.34 3.17 4.68 3.17 1.41 0 4.14-.47 2.48-.43 3.61-.42 1.81 .01 3.03 .82 .81 .54 1.25 1.71 .28 .74 .61 2.47 .4 2.16 .85 3.11 .77 1.65 2.37 2.25 .94 .34 2.1 .34 .68 0 2.01-.16 1.15-.14 1.71-.15 .91-.02 1.61 .18a.4 .4 0 0 0 .22-.76q-.82-.24-1.85-.22-.6 .01-1.79 .16-1.28 .15-1.91 .15-1.02 0-1.82-.28-1.29-.49-1.93-1.85-.4-.85-.79-2.92-.34-1.8-.64-2.61-.54-1.4-1.56-2.08-1.41-.95-3.46-.96-1.2-.01-3.75 .43-2.67 .46-4.01 .46-2.81 0-3.94-2.68Z"
          fill="#FFB600"
          fillRule="evenodd"
        />
      </Svg>
    </View>
  );
}
