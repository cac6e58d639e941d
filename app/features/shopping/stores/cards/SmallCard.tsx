import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

import { sizes } from '#/core/styles/tachyons';
import { CardBody } from './CardBody';
import type { StoreView } from './types';
import { useStorePicture } from './useStorePicture';

interface Props {
  view: StoreView;
  /** Of the square picture. */
  size: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Pressed as a whole. Keyboards and screen readers meet the picture and the offer as two buttons. */
export const SmallCard = ({ view, size, style, children }: Props) => {
  const { renderImage } = useStorePicture(view);
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      disabled={view.disabled}
      onPress={view.onPress}
      style={[style, view.style]}
    >
      <CardBody view={view} style={{ width: size, height: size, borderRadius: 0.75 * sizes.br4 }}>
        {renderImage()}
      </CardBody>
      {children}
    </Pressable>
  );
};
