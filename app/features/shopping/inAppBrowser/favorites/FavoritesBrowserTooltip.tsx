import { StyleSheet } from 'react-native';

import { getHideFavoritesIconEnabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { CloseIconThicker } from '#/core/icons/CloseIconThicker';
import { LMToolTip } from '#/core/sharedComponents/panels/LMToolTip';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { updateShowFavoritesBrowserTooltip } from '#/features/shopping/favorites/actions';
import { dontShowTooltipAgain } from './dontShowTooltipAgain';

/** Points at the heart in the bottom bar. */
export const FavoritesBrowserTooltip = () => {
  const dispatch = useAppDispatch();
  if (useAppSelector(getHideFavoritesIconEnabled)) return null;
  const body = t('favorites.browserTooltip.title');
  return (
    <LMToolTip
      body={body}
      bodyRatio={0.9}
      accessibilityLabel={body}
      triangleTop={false}
      onPress={() => {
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
