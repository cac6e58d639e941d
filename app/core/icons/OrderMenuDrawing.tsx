import { Path, Svg } from 'react-native-svg';

/** Black and 24 by 24, whatever its caller passes. */
export function OrderMenuDrawing({ shape }: { shape: string }) {
  return (
    <Svg width={24} height={24} viewBox="0 0 24 24" fill="none">
      <Path d={shape} fill="black" fillRule="evenodd" />
    </Svg>
  );
}
