import { useRef, useState } from 'react';
import { type TextInput, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s, sizes } from '#/core/styles/tachyons';
import {
  ClearSearchButton,
  ManualEntryLink,
  SearchResults,
  useSearchViewedEvent,
} from './searchParts';
import type { AddressPrediction, AddressSearchViewProps } from './types';

interface Props extends AddressSearchViewProps {
  /** Told the text of the picked row. */
  getAddressDescription?: (text: string) => void;
  autoFocus?: boolean;
  /** The focus clears it: it stays only without `autoFocus`. */
  initialSearchText?: string;
}

const withBoldMatch = (description: string, typed: string) => {
  const start = typed ? description.indexOf(typed) : -1;
  if (start < 0) return description;
  return (
    <>
      {description.slice(0, start)}
      <LMText style={[s.f5, s.b]}>{typed}</LMText>
      {description.slice(start + typed.length)}
    </>
  );
};

const inField = { right: sizes.pr3, top: sizes.mt3, bottom: 0 };

export const AddressSearchNew = ({
  getAddressDescription,
  autoFocus = true,
  initialSearchText = '',
  placeholder = t('address.searchInput.placeholder'),
  ...search
}: Props) => {
  const [{ text, isPicked }, setField] = useState({
    text: initialSearchText,
    isPicked: initialSearchText !== '',
  });
  const field = useRef<TextInput>(null);
  useSearchViewedEvent();

  const type = (typed: string) => {
    setField({ text: typed, isPicked: false });
    search.addressSearch(typed);
  };
  const clear = () => {
    search.clearSelectedAddress();
    type('');
  };
  const pick = ({ description }: AddressPrediction) => {
    field.current?.blur();
    getAddressDescription?.(description);
    setField({ text: description, isPicked: true });
  };
  return (
    <View>
      <LMTextInput
        ref={field}
        placeholder={placeholder}
        autoFocus={autoFocus}
        autoCorrect={false}
        value={text}
        onChangeText={type}
        onFocus={clear}
        style={isPicked && s.pr5}
        containerStyle={s.mb2}
        testID="addressSearch"
      >
        {isPicked ? (
          <ClearSearchButton onPress={clear} style={[s.absolute, s.jcc, inField]} />
        ) : null}
      </LMTextInput>
      <SearchResults
        {...search}
        hasQuery={text !== '' && !isPicked}
        onPick={pick}
        renderDescription={description => withBoldMatch(description, text)}
        isSeparated
      />
      {search.errorMessage ? <LMErrorText style={s.mv2}>{search.errorMessage}</LMErrorText> : null}
      {text !== '' && !search.selectedAddress ? <LMSeparator style={s.mt3} /> : null}
      <ManualEntryLink onPress={search.navigateToManualEntry} />
    </View>
  );
};
