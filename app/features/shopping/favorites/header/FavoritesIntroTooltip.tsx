/*
 * Shows a black bubble that points up at the favourites button in the header and introduces it.
 * The caller measures the button and passes the position in. The close button only dispatches the
 * flag as false, so the bubble goes away when whoever renders it reacts to that flag.
 */
import { StyleSheet, View } from 'react-native';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMInfoTip } from '#/core/sharedComponents/panels/LMInfoTip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s, sizes } from '#/core/styles/tachyons';
import { updateShowFavoritesIntroTooltip } from '../actions';

interface Props {
  /** The pointer's distance from the right, and the bubble's top. */
  favoritesHeaderButtonCoords: { x: number; y: number };
}

/**
 * `x` is used as `right` for the pointer alone, while `y` places the whole bubble. The bubble
 * keeps its width and side margins wherever the button is.
 */
export const FavoritesIntroTooltip = ({ favoritesHeaderButtonCoords: { x, y } }: Props) => {
  const dispatch = useAppDispatch();
  return (
    <LMInfoTip
      trianglePointUp
      triangleColor={palette.black}
      triangleStyle={[s.absolute, { right: x }]}
      containerStyle={[styles.tip, { top: y }]}
      containerBodyStyle={[s.bg_black, s.ph0]}
    >
      <View style={styles.row}>
        <LMText I18nId="favorites.wishlists.introTooltipCopy" style={[s.white, styles.words]} />
        <LMCloseButton
          relative
          small
          type="thicker"
          color={palette.white}
          onPress={() => dispatch(updateShowFavoritesIntroTooltip(false))}
          style={styles.close}
          testID="introTooltipCloseBtn"
        />
      </View>
    </LMInfoTip>
  );
};

/**
 * A left edge at 2.5% and a width of 95% leave 2.5% on the right, which centres the bubble.
 */
const styles = StyleSheet.create({
  tip: { position: 'absolute', width: '95%', left: '2.5%' },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginRight: 10 - sizes.ph3 },
  words: { flex: 1, fontSize: 12, lineHeight: 20 },
  close: { marginTop: -sizes.mt2 },
});
