import { TouchableOpacity, View } from 'react-native';

import { t, textGroup } from '#/core/i18n/I18n';
import { LMChip } from '#/core/sharedComponents/buttons/LMChip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

/** Each language has its own number of them. */
const getSuggestions = () =>
  Object.keys(textGroup('favorites.wishlists.listNamingSuggestions')).map((_key, index) =>
    t(`favorites.wishlists.listNamingSuggestions.name${index}`),
  );

export const NamingSuggestions = ({ onPress }: { onPress: (name: string) => void }) => (
  <View style={s.mv3}>
    <LMText I18nId="favorites.wishlists.listNamingSuggestionsTitle" style={[s.f6, s.gray40]} />
    <View style={[s.flx_row, s.flx_wrap]}>
      {getSuggestions().map(name => (
        <TouchableOpacity
          key={name}
          accessibilityRole="button"
          onPress={() => onPress(name)}
          style={s.mt2}
        >
          <LMChip text={name} />
        </TouchableOpacity>
      ))}
    </View>
  </View>
);
