import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Path, Svg } from 'react-native-svg';

import { settings } from '#/core/config/settings';
import { palette } from '#/core/styles/palette';
import { LUMORA_ARTWORK, VARNEL_ARTWORK } from './brandArtwork';

interface Props {
  color?: string;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

const MAX_WIDTH = 300;

/** The logo of the running brand. Callers size it by its width or its height. */
export const LMLogo = ({ color = palette.black, style, onPress }: Props) => {
  const { viewBox, shapes } = settings.appName === 'Varnel' ? VARNEL_ARTWORK : LUMORA_ARTWORK;
  const [top, width, height] = viewBox;
  return (
    <Pressable
      accessibilityRole={onPress ? 'button' : 'image'}
      accessibilityLabel={settings.appName}
      onPress={onPress}
      style={[{ aspectRatio: width / height, maxWidth: MAX_WIDTH }, style]}
    >
      <Svg width="100%" height="100%" viewBox={`0 ${top} ${width} ${height}`}>
        {shapes.map(shape => (
          <Path key={shape} d={shape} fill={color} />
        ))}
      </Svg>
    </Pressable>
  );
};
