import { useEffect, useState } from 'react';
import {
  Keyboard,
  Pressable,
  type StyleProp,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { t } from '#/core/i18n/I18n';
import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { SubtractIcon } from '#/core/icons/SubtractIcon';
import { MAX_FONT_SCALE, useFontScale } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { bareField } from './bareField';
import { useFocus } from './useFocus';

interface Props extends Pick<TextInputProps, 'autoFocus' | 'onFocus' | 'onBlur'> {
  placeholderText?: string;
  onChangeText?: (text: string) => void;
  onSubmitEditing?: (text: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Holds its own text and reports every change of it, the empty one at the start too. */
export const LMSearchBar = ({
  placeholderText,
  onChangeText,
  onSubmitEditing,
  onFocus,
  onBlur,
  autoFocus,
  containerStyle,
}: Props) => {
  const { focused, listeners } = useFocus({ onFocus, onBlur });
  const [text, setText] = useState('');
  const fontScale = useFontScale();

  const report = useEffectEvent((current: string) => onChangeText?.(current));
  useEffect(() => report(text), [text]);

  return (
    <View
      style={[
        s.ba,
        focused ? s.b__primary : s.b__transparent,
        { height: 52 * fontScale, borderRadius: 13 },
        containerStyle,
      ]}
    >
      <View
        style={[
          s.flx_i,
          s.flx_row,
          s.aic,
          s.ph3,
          s.bg_white,
          { borderRadius: 12 },
          focused ? [s.b__black, { borderWidth: 1 }] : [s.b__gray80, { borderWidth: 0.5 }],
        ]}
      >
        <MagnifyingGlassIcon size={sizes.h1} style={{ marginRight: 12 }} />
        <TextInput
          value={text}
          onChangeText={setText}
          placeholder={placeholderText}
          placeholderTextColor={palette.gray40}
          accessibilityLabel={placeholderText}
          autoFocus={autoFocus}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="search"
          selectionColor={palette.midGray}
          underlineColorAndroid="transparent"
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          {...listeners}
          onSubmitEditing={() => {
            Keyboard.dismiss();
            onSubmitEditing?.(text);
          }}
          style={[s.flx_i, s.ass, s.ff_regular, s.f5, s.black, s.pa0, bareField]}
        />
        {text ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('sharedComponents.clear')}
            hitSlop={10}
            onPress={() => setText('')}
            style={s.pl2}
          >
            <SubtractIcon />
          </Pressable>
        ) : null}
      </View>
    </View>
  );
};
