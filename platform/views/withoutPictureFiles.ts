import type { LottieDocument } from './lottie.types';

const isPictureFile = ({ p: address }: { p?: string }) =>
  address !== undefined && !address.startsWith('data:');

/** The browser's player fetches every picture that is listed, drawn or not, and only embedded ones ship. */
export const withoutPictureFiles = (animation: LottieDocument): LottieDocument => ({
  ...animation,
  assets: animation.assets?.filter(asset => !isPictureFile(asset)) ?? [],
});
