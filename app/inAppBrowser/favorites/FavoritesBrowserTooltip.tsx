/*
 * Shows a hint above the bottom bar until it is pressed. LMInAppBrowser decides by a stored flag
 * whether to mount it, and the component itself steps back when the favorites icon is switched
 * off, as there would be no heart to point at.
 */
import { StyleSheet } from 'react-native';

import { updateShowFavoritesBrowserTooltip } from '../../favorites/actions';
import { getHideFavoritesIconEnabled } from '../../featureFlags/selectors';
import { t } from '../../i18n/I18n';
import { CloseIconThicker } from '../../icons/CloseIconThicker';
import { LMToolTip } from '../../sharedComponents/panels/LMToolTip';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';
import { dontShowTooltipAgain } from './dontShowTooltipAgain';

/** Points at the heart in the bottom bar. */
export const FavoritesBrowserTooltip = () => {
  const dispatch = useAppDispatch();
  if (useAppSelector(getHideFavoritesIconEnabled)) return null;
  // One text serves both as the visible body and as the label for screen readers.
  const body = t('favorites.browserTooltip.title');
  return (
    <LMToolTip
      body={body}
      bodyRatio={0.9}
      accessibilityLabel={body}
      triangleTop={false}
      onPress={() => {
        // The store is updated first and the second call is not awaited, so the hint does not wait
        // for it.
        dispatch(updateShowFavoritesBrowserTooltip(false));
        void dontShowTooltipAgain();
      }}
      style={styles.tooltip}
      containerStyle={s.ass}
      bodyTextStyle={s.mb0}
      triangleStyle={styles.pointer}
    >
      <CloseIconThicker color={palette.white} style={[s.w1, s.h1]} />
    </LMToolTip>
  );
};

const styles = StyleSheet.create({
  tooltip: { position: 'absolute', left: 8, right: 8, bottom: 0 },
  pointer: { right: 10 },
});
