import type { LottieDocument } from '#/platform/views/lottie.types';
import animation from './animations/cardActivateAnimationGB.json';

export const cardActivateAnimationGB: LottieDocument = animation;
