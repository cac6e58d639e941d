import { Platform } from 'react-native';

export const getSystemName = (): string => Platform.OS;
