import { useState } from 'react';
import { View } from 'react-native';

import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { t } from '#/core/i18n/I18n';
import { LMValidatedInput } from '#/core/sharedComponents/inputs/LMValidatedInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { s } from '#/core/styles/tachyons';
import {
  ClearSearchButton,
  ManualEntryLink,
  SearchResults,
  useSearchViewedEvent,
} from './searchParts';
import type { AddressSearchViewProps } from './types';

interface Props extends AddressSearchViewProps {
  isScreenFocused?: () => boolean;
}

/** Keeps the beginning of a long address in sight. */
const AT_START = { start: 0, end: 0 };

export const AddressSearch = ({
  isScreenFocused,
  placeholder = t('address.searchInput.placeholder'),
  ...search
}: Props) => {
  const [{ text, isPicked }, setField] = useState({ text: '', isPicked: false });
  const [field] = useFocusWhenShown(isScreenFocused?.());
  useSearchViewedEvent();

  const type = (typed: string) => {
    setField({ text: typed, isPicked: false });
    search.addressSearch(typed);
  };
  const clear = () => {
    setField({ text: '', isPicked: false });
    search.clearSelectedAddress();
  };
  return (
    <View>
      <LMValidatedInput
        ref={field}
        standardPlaceholder
        placeholder={placeholder}
        value={text}
        selection={isPicked ? AT_START : undefined}
        onChangeText={type}
        onFocus={clear}
        containerStyle={s.mt3}
        testID="addressSearch"
      >
        {isPicked ? <ClearSearchButton onPress={clear} style={s.ml3} /> : null}
      </LMValidatedInput>
      {search.errorMessage ? <LMErrorText style={s.mt2}>{search.errorMessage}</LMErrorText> : null}
      <ManualEntryLink onPress={search.navigateToManualEntry} />
      <SearchResults
        {...search}
        hasQuery={text !== ''}
        onPick={({ description }) => setField({ text: description, isPicked: true })}
      />
    </View>
  );
};
