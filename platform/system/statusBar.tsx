export { StatusBar } from 'react-native';
