import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  /** Takes the wording of the "bank account" experiment. */
  alt?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** "Just so you know": payments from an account take days, and it must stay covered. */
export const FundsNote = ({ alt = false, style }: Props) => (
  <View style={[s.bg_tertiary, s.br3, s.pa3, style]}>
    <LMText I18nId="bankAccount.success.accountSelect.note.heading" style={[s.f6, s.b, s.mb1]} />
    <LMMarkupText style={s.f6}>
      {t(
        alt
          ? 'bankAccount.success.accountSelect.note.description-alt'
          : 'bankAccount.success.accountSelect.note.description',
      )}
    </LMMarkupText>
  </View>
);
