import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { existingLocales } from '#/core/i18n/locale';
import { palette } from '#/core/styles/palette';
import { store } from '#/shell/store';
import { readGalleryChoice, rememberTopic, reopenGallery } from './choice';
import { TOPICS } from './topics';

const FONT_SCALES = ['1', '1.3', '2'];

interface ChoicesProps {
  testID?: string;
  options: string[];
  chosen: string;
  onChoose: (option: string) => void;
}

const Choices = ({ testID, options, chosen, onChoose }: ChoicesProps) => (
  <View testID={testID} style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginBottom: 8 }}>
    {options.map(option => (
      <Pressable
        key={option}
        accessibilityRole="button"
        onPress={() => onChoose(option)}
        style={{
          paddingHorizontal: 8,
          paddingVertical: 4,
          borderRadius: 6,
          backgroundColor: option === chosen ? palette.black : palette.gray94,
        }}
      >
        <Text
          allowFontScaling={false}
          style={{ fontSize: 14, color: option === chosen ? palette.white : palette.black }}
        >
          {option}
        </Text>
      </Pressable>
    ))}
  </View>
);

/** Most components of the kit, in their states. */
export const Gallery = () => {
  const [{ topic, locale, fontScale }] = useState(readGalleryChoice);
  const [chosen, setChosen] = useState(topic);
  const [shown, setShown] = useState<{ name: string; Topic: ComponentType }>();
  useEffect(() => {
    rememberTopic(chosen);
    let isChosen = true;
    void TOPICS[chosen]?.().then(({ Topic }) => isChosen && setShown({ name: chosen, Topic }));
    return () => {
      isChosen = false;
    };
  }, [chosen]);

  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <SafeAreaProvider>
        <Provider store={store}>
          <ScrollView
            keyboardShouldPersistTaps="handled"
            style={{ backgroundColor: palette.white }}
            contentContainerStyle={{
              padding: 16,
              width: '100%',
              maxWidth: 430,
              alignSelf: 'center',
            }}
          >
            <Choices
              testID="topics"
              options={Object.keys(TOPICS)}
              chosen={chosen}
              onChoose={setChosen}
            />
            <Choices
              options={existingLocales}
              chosen={locale}
              onChoose={other => reopenGallery({ locale: other })}
            />
            <Choices
              options={FONT_SCALES}
              chosen={String(fontScale)}
              onChoose={other => reopenGallery({ fontScale: Number(other) })}
            />
            <View style={{ height: 16 }} />
            {shown ? (
              <View key={shown.name} testID={`topic ${shown.name}`}>
                <shown.Topic />
              </View>
            ) : null}
          </ScrollView>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};
