import { AppRegistry, Text } from 'react-native';
import { createElement } from 'react';
AppRegistry.registerComponent('LumoraMobile', () => () => createElement(Text, null, 'hello'));
