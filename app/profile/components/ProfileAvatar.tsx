/*
 * Shows the consumer's initials from the stored profile in a grey circle, at a text size that
 * ignores the system's font scaling so that the letters keep fitting.
 */
import { StyleSheet, View } from 'react-native';

import { getProfile } from '../../consumer/selectors';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppSelector } from '../../state/hooks';
import { palette } from '../../styles/palette';
import { s } from '../../styles/tachyons';

const SIZE = 72;

export const ProfileAvatar = () => {
  const name = useAppSelector(getProfile)?.name;
  // A missing profile or name part becomes an empty string, so the circle may hold one letter or
  // none. 'ana' and 'lee' give 'al', shown as 'AL'.
  const initials = [name?.givenNames, name?.surname].map(part => part?.at(0) ?? '').join('');
  return (
    <View style={styles.circle}>
      <LMText maxFontSizeMultiplier={1} style={[s.f3, s.b]}>
        {initials.toUpperCase()}
      </LMText>
    </View>
  );
};

const styles = StyleSheet.create({
  circle: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.gray90,
  },
});
