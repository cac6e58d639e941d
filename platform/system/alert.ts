import { Alert, type AlertButton, type AlertOptions } from 'react-native';

export type { AlertButton };

export const showAlert = (
  title: string,
  message?: string,
  buttons?: AlertButton[],
  options?: AlertOptions,
) => Alert.alert(title, message, buttons, options);
