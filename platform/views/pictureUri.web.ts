import type { ImageSourcePropType, ImageURISource } from 'react-native';

export const pictureUri = (picture: ImageSourcePropType) => (picture as ImageURISource).uri ?? '';
