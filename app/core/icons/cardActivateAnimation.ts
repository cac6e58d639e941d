import type { LottieDocument } from '#/platform/views/lottie.types';
import animation from './animations/cardActivateAnimation.json';

export const cardActivateAnimation: LottieDocument = animation;
