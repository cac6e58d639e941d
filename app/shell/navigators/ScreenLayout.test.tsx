import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { setLocale } from '#/core/i18n/locale';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { startSagas } from '#/test/sagaStore';
import { ScreenLayout } from './ScreenLayout';

const Stack = createStackNavigator<{ first: undefined; second: undefined }>();

const load = jest.fn<Promise<() => React.ReactElement>, []>();
const getSecond = lazyScreen(load);

const First = ({ navigation }: { navigation: { navigate: (name: 'second') => void } }) => (
  <Text onPress={() => navigation.navigate('second')}>first</Text>
);

beforeAll(() => setLocale('en'));
beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  render(
    <Provider store={startSagas()}>
      <NavigationContainer>
        <Stack.Navigator
          screenLayout={ScreenLayout}
          screenOptions={{ headerShown: false, animation: 'none' }}
        >
          <Stack.Screen name="first" component={First} />
          <Stack.Screen name="second" getComponent={getSecond} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

test('a screen whose script does not load can be left, or loaded again', async () => {
  load.mockRejectedValueOnce(new Error('no connection'));
  fireEvent.press(screen.getByText('first'));
  fireEvent.press(await screen.findByText('Back'));
  expect(screen.queryByText('Back')).toBeNull();

  fireEvent.press(screen.getByText('first'));
  load.mockResolvedValueOnce(() => <Text>second</Text>);
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('second');
  expect(load).toHaveBeenCalledTimes(2);
});
