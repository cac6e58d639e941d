import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { palette } from '../styles/palette';

/** Stands in for every screen that doesn't exist yet. */
export const UnbuiltScreen = () => {
  const navigation = useNavigation();
  const { name } = useRoute();
  return (
    <View style={styles.screen}>
      <Text style={styles.name}>{name}</Text>
      {navigation.canGoBack() && (
        <Pressable accessibilityRole="button" onPress={() => navigation.goBack()} testID="backBtn">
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
