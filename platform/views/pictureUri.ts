import { Image, type ImageSourcePropType } from 'react-native';

/** The address of a picture that ships with the app. */
export const pictureUri = (picture: ImageSourcePropType): string =>
  Image.resolveAssetSource(picture).uri;
