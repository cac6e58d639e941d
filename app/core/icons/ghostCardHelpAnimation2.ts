import type { LottieDocument } from '#/platform/views/lottie.types';
import animation from './animations/ghostCardHelpAnimation2.json';

export const ghostCardHelpAnimation2: LottieDocument = animation;
