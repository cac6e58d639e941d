// What the app is held against: tabs with plain lists, drawn with the same libraries.
import 'expo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, FlatList, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';

const sagas = createSagaMiddleware();
const store = createStore((state: object = {}) => state, applyMiddleware(sagas));
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const ROWS = Array.from({ length: 500 }, (_, index) => `Row ${index + 1}`);

const Row = ({ item }: { item: string }) => (
  <View style={{ height: 80 }}>
    <Text>{item}</Text>
  </View>
);

const List = ({ route }: { route: { name: string } }) => (
  <FlatList testID={route.name} data={ROWS} keyExtractor={row => row} renderItem={Row} />
);

const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    {['one', 'two', 'three', 'four'].map(name => (
      <Tab.Screen
        key={name}
        name={name}
        component={List}
        options={{ tabBarAccessibilityLabel: name }}
      />
    ))}
  </Tab.Navigator>
);

const App = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <NavigationContainer>
        {/* Without flex the card would grow with its list, which then couldn't scroll. */}
        <Stack.Navigator screenOptions={{ cardStyle: { flex: 1 } }}>
          <Stack.Screen name="tabs" component={Tabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  </Provider>
);

AppRegistry.registerComponent('PlainApp', () => App);
AppRegistry.runApplication('PlainApp', { rootTag: document.getElementById('root') });
