import { ToastAndroid } from 'react-native';

/** Android's own short message, above everything else. */
export const showSystemToast = (text: string) => ToastAndroid.show(text, ToastAndroid.SHORT);
