import type { LottieDocument } from '#/platform/views/lottie.types';
import animation from './animations/ghostCardHelpAnimation3.json';

export const ghostCardHelpAnimation3: LottieDocument = animation;
