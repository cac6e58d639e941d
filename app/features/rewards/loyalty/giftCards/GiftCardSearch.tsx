import { Pressable, StyleSheet, TextInput, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { isAndroid } from '#/core/helpers/platform';
import { t } from '#/core/i18n/I18n';
import { MagnifyingGlassIcon } from '#/core/icons/MagnifyingGlassIcon';
import { HIT_SLOP } from '#/core/sharedComponents/buttons/hitSlop';
import { bareField } from '#/core/sharedComponents/inputs/bareField';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { MAX_FONT_SCALE } from '#/core/styles/fontScale';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  value: string;
  onChange: (value: string) => void;
}

export const GiftCardSearch = ({ value, onChange }: Props) => {
  const trackSearch = (submitAction: 'submitted' | 'onBlur') => {
    if (!value) return;
    amplitudeClient.logEventWithProps('Loyalty - Gift cards screen - Search', {
      searchTerm: value,
      submitAction,
    });
  };
  const label = t('loyaltyV2.giftCards.search.placeholder');
  return (
    <View style={[s.flx_row, s.aic, s.bg_white, s.ph3, s.mv3, styles.box]}>
      <MagnifyingGlassIcon size={20} style={s.mr2} />
      <TextInput
        accessibilityLabel={label}
        autoCapitalize="none"
        autoCorrect={false}
        maxFontSizeMultiplier={MAX_FONT_SCALE}
        onBlur={() => trackSearch('onBlur')}
        onChangeText={onChange}
        onSubmitEditing={() => trackSearch('submitted')}
        placeholder={label}
        placeholderTextColor={palette.gray50}
        returnKeyType="search"
        submitBehavior={isAndroid ? 'blurAndSubmit' : 'submit'}
        style={[s.flx_i, s.ff_regular, s.f5, s.black, s.pa0, bareField]}
        value={value}
      />
      {value ? (
        <Pressable accessibilityRole="button" hitSlop={HIT_SLOP} onPress={() => onChange('')}>
          <LMText
            I18nId="loyaltyV2.giftCards.search.clear"
            style={[s.f7, s.b, s.gray50, s.ml2, styles.capitals]}
          />
        </Pressable>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 64, borderRadius: 16, borderWidth: 1, borderColor: palette.gray80 },
  capitals: { textTransform: 'uppercase' },
});
