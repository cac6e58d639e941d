import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { isAndroid } from '#/core/helpers/platform';
import { useFocusWhenShown } from '#/core/helpers/useFocusWhenShown';
import { t } from '#/core/i18n/I18n';
import { LMValidatedTextInput } from '#/core/sharedComponents/inputs/LMValidatedTextInput';
import type { LMBottomSheetHandle } from '#/core/sharedComponents/sheets/LMBottomSheet';
import { SnackBarContainer } from '#/core/sharedComponents/snackBar/SnackBarContainer';
import { s } from '#/core/styles/tachyons';
import { WISHLIST_CHANNEL } from '../constants';
import { CreateWishlistButton } from '../wishlists/CreateWishlistButton';
import { FavoritesSheet, type SheetRouteProps } from './FavoritesSheet';
import { NamingSuggestions } from './NamingSuggestions';
import { useKeyboardInset } from './useKeyboardInset';
import { isValidListName, type ListNameTarget, useSubmitListName } from './useSubmitListName';

const field = { height: 48, marginTop: 0 };

interface Props extends ListNameTarget, SheetRouteProps {
  listName?: string;
  /** Where the sheet was opened from. */
  context?: string;
  closeManageWishlistSheet?: () => void;
}

export const CreateWishlistBottomSheet = ({
  navigation,
  listName = '',
  context = '',
  closeManageWishlistSheet,
  ...target
}: Props) => {
  const { editMode } = target;
  const sheet = useRef<LMBottomSheetHandle>(null);
  const [input] = useFocusWhenShown();
  const [name, setName] = useState(editMode ? listName : '');
  const [inset, moveInsetTo] = useKeyboardInset();
  const { submit, isPosting } = useSubmitListName(target, () => sheet.current?.closeBottomSheet());
  const isInvalid = !isValidListName(name);
  const submitName = () => (name ? submit(name) : moveInsetTo(0));

  useEffect(
    () => amplitudeClient.logEventWithProps('Favorite - CreateNewList - Click', { context }),
    [context],
  );

  return (
    <FavoritesSheet
      ref={sheet}
      navigation={navigation}
      title={
        editMode
          ? t('favorites.wishlists.management.editListTitle')
          : t('favorites.wishlists.createList')
      }
      onClose={closeManageWishlistSheet}
    >
      <View>
        <ScrollView scrollEnabled={false} keyboardShouldPersistTaps="handled">
          <LMValidatedTextInput
            ref={input}
            standardPlaceholder
            accessibilityLabel={t('favorites.wishlists.createListPlaceholder')}
            keyboardType={isAndroid ? 'visible-password' : 'default'}
            submitBehavior="blurAndSubmit"
            value={name}
            onChangeText={setName}
            onSubmitEditing={submitName}
            style={[field, isInvalid ? s.accessory5 : s.black]}
          />
          <NamingSuggestions onPress={setName} />
          <CreateWishlistButton
            editMode={editMode}
            disabled={isInvalid || isPosting}
            onPress={submitName}
            style={s.mt2}
          />
        </ScrollView>
        <SnackBarContainer channel={WISHLIST_CHANNEL} containerStyle={{ bottom: 60 }} />
      </View>
      <Animated.View style={{ height: inset }} />
    </FavoritesSheet>
  );
};
