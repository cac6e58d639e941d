import { StyleSheet, TouchableOpacity } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { showHelpCenter } from '../actions';

/** Floats over the lower right corner of its container. */
export const HelpSupportButton = () => {
  const dispatch = useAppDispatch();

  const openHelp = () => {
    dispatch(showHelpCenter());
    amplitudeClient.logEvent('Clicked Help Center');
  };

  return (
    <TouchableOpacity accessibilityRole="button" onPress={openHelp} style={styles.pill}>
      <LMText I18nId="helpSupport.cta" style={[s.f6, s.b]} />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: 24,
    right: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 32,
    borderWidth: 4,
    borderColor: palette.white,
    backgroundColor: palette.gray94,
    boxShadow: `0 2px 8px ${palette.blackTransparent20}`,
  },
});
