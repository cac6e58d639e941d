import { md5 } from 'js-md5';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { settings } from '#/core/config/settings';
import { getIsGravatarEnabled } from '#/core/featureFlags/selectors';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getEmail } from '#/features/account/consumer/selectors';
import { CachedImage } from '#/platform/views/cachedImage';
import { getInitials } from '../getInitials';

const SIZE = 72;

interface Props {
  _isImageError?: boolean;
}

/** The picture that the avatar service has for the consumer's e-mail, or else their initials. */
export const ProfileAvatar = ({ _isImageError = false }: Props) => {
  const initials = useAppSelector(getInitials);
  const email = useAppSelector(getEmail);
  const hasPictures = useAppSelector(getIsGravatarEnabled);
  const [hasFailed, setHasFailed] = useState(_isImageError);
  const imageKey = useMemo(() => md5(email?.toLowerCase() ?? ''), [email]);
  return (
    <View style={styles.circle}>
      {hasPictures && !hasFailed ? (
        <CachedImage
          source={{ uri: `${settings.avatarHost}/avatar/${imageKey}?d=404&s=200` }}
          onError={() => setHasFailed(true)}
          style={styles.circle}
          testID="avatarImage"
        />
      ) : (
        <LMText maxFontSizeMultiplier={1} style={[s.f3, s.b]}>
          {initials}
        </LMText>
      )}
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
