import { isFirstTime } from '#/core/helpers/marks';
import { SHIPMENT_TRACKING_INTRO_KEY } from './constants';

export const shouldShowIntroBottomSheet = () => isFirstTime(SHIPMENT_TRACKING_INTRO_KEY);
