import type { LottieDocument } from '#/platform/views/lottie.types';
import animation from './animations/ghostCardHelpAnimation1.json';

export const ghostCardHelpAnimation1: LottieDocument = animation;
