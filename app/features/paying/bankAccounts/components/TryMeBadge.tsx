/*
 * Draws the small "Try me!" label that marks an account in a list.
 */
import { View, type ViewStyle } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** Grows with a longer translation. */
const shape: ViewStyle = { minWidth: 48, minHeight: 20, borderRadius: 6 };

/**
 * The text stays on one line, so a longer one widens the badge.
 */
export const TryMeBadge = () => (
  <View style={[s.bg_primary, s.aic, s.jcc, s.ph1, shape]}>
    <LMText I18nId="bankAccount.tryMe" numberOfLines={1} style={[s.f7, s.b]} />
  </View>
);
