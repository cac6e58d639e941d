import { StyleSheet } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LumoraIcon } from '#/core/icons/LumoraIcon';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props {
  active: boolean;
  onPress: () => void;
}

/** It can be pressed while it is grey too: the browser then tells where to use it. */
export const GhostCardBrowserBuyButton = ({ active, onPress }: Props) => {
  const color = active ? palette.black : palette.gray40;
  return (
    <LMButton
      semiRounded
      testID="buyNowPayLater"
      accessibilityLabel={t('ghostCard.browser.buyNowPayLaterLabel')}
      onPress={onPress}
      style={[styles.button, !active && [s.bg_gray90, s.b__gray90]]}
    >
      <LMText
        I18nId="ghostCard.browser.buyNowPayLaterButton"
        numberOfLines={2}
        maxFontSizeMultiplier={1.2}
        style={[s.f6, s.b, s.tc, styles.label, { color }]}
      />
      <LumoraIcon color={color} style={styles.mark} />
    </LMButton>
  );
};

const styles = StyleSheet.create({
  // Wider than the bar's middle on a small phone, where there is room beside it.
  button: { height: 48, width: 204, paddingTop: 0, paddingBottom: 0 },
  label: { flexShrink: 1, marginRight: 8 },
  mark: { width: 16, height: 15 },
});
