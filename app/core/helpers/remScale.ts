import { Dimensions } from 'react-native';

const SMALL_PHONE_WIDTH = 350;

const scale = Dimensions.get('window').width < SMALL_PHONE_WIDTH ? 14 : 16;

/** Points in one rem of the atomic styles on this device. */
export const remScale = () => scale;
