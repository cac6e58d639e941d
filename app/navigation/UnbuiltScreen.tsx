import { Pressable, StyleSheet, Text, View } from 'react-native';

import { palette } from '../styles/palette';
import type { ScreenProps } from './lazyScreen';
import { NavigationService } from './NavigationService';
import { useCanGoBack } from './useCanGoBack';

/** Stands in for every screen that doesn't exist yet. */
export const UnbuiltScreen = ({ route }: Partial<ScreenProps>) => {
  const canGoBack = useCanGoBack();
  return (
    <View style={styles.screen} testID="unbuiltScreen">
      <Text style={styles.name}>{route?.name}</Text>
      {canGoBack && (
        <Pressable
          accessibilityRole="button"
          onPress={() => NavigationService.goBack()}
          testID="backBtn"
        >
          <Text style={styles.back}>Back</Text>
        </Pressable>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
  },
  name: { fontSize: 18, color: palette.black },
  back: { fontSize: 16, color: palette.secondary, padding: 16 },
});
