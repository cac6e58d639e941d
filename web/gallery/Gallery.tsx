import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { existingLocales } from '../../app/i18n/locale';
import { store } from '../../app/shell/store';
import { palette } from '../../app/styles/palette';
import { changeGallery, readGalleryChoice } from './choice';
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

/** Every component of the kit in its states. */
export const Gallery = () => {
  const { topic, locale, fontScale } = readGalleryChoice();
  const [Topic, setTopic] = useState<ComponentType>();
  useEffect(() => {
    void TOPICS[topic]?.().then(loaded => setTopic(() => loaded.Topic));
  }, [topic]);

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
              chosen={topic}
              onChoose={chosen => changeGallery({ topic: chosen })}
            />
            <Choices
              options={existingLocales}
              chosen={locale}
              onChoose={chosen => changeGallery({ locale: chosen })}
            />
            <Choices
              options={FONT_SCALES}
              chosen={String(fontScale)}
              onChoose={chosen => changeGallery({ fontScale: Number(chosen) })}
            />
            <View style={{ height: 16 }} />
            {Topic ? (
              <View testID={`topic ${topic}`}>
                <Topic />
              </View>
            ) : null}
          </ScrollView>
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
};
