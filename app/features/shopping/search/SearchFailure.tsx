import { type StyleProp, View, type ViewStyle } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAlertProps } from '#/core/sharedComponents/text/useAlertProps';
import { useAppStore } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { searchBoxTypingRequest } from './actions';
import { getSearchPlace } from './selectors';

interface Props {
  /** In place of the whole search. */
  onRetry?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const SearchFailure = ({ onRetry, style }: Props) => {
  const store = useAppStore();
  const text = t('search.searchError');
  const searchAgain = () => {
    const isInStore = getSearchPlace(store.getState()) === 'in-store';
    store.dispatch(searchBoxTypingRequest({ isInStore }));
  };
  return (
    <View style={[s.mh3, style]}>
      <LMText {...useAlertProps(text)} style={s.f5}>
        {text}
      </LMText>
      <LMBlueLink
        I18nId="sharedComponents.tryAgain"
        onPress={onRetry ?? searchAgain}
        style={s.f5}
      />
    </View>
  );
};
