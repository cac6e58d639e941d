// The least that the app's libraries can do: one text, drawn inside everything that the app draws inside.
import 'expo';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

const sagas = createSagaMiddleware();
const store = createStore((state: object = {}) => state, applyMiddleware(sagas));
const Stack = createStackNavigator();
const Screen = () => <Text>One text</Text>;

const Page = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="one" component={Screen} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  </Provider>
);

AppRegistry.registerComponent('OneText', () => Page);
AppRegistry.runApplication('OneText', { rootTag: document.getElementById('root') });
