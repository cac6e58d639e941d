import { useEffect, useState } from 'react';
import { Animated, View } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { recordError } from '#/platform/measuring/crashLog';
import { LMText } from '../text/LMText';
import { LMSmallHintText } from './LMSmallHintText';
import { getPasswordStrength, type PasswordStrength } from './passwordStrength';

const { strokeGray, passwordWeak, passwordGood, passwordGreat } = palette;
const { accessory5, accessory2, primaryDark } = palette;
const COLOURS = [strokeGray, passwordWeak, passwordGood, passwordGreat];
const REDESIGN_COLOURS = [strokeGray, accessory5, accessory2, primaryDark];

const LABELS = ['', 'weak', 'good', 'great'];
const NONE: PasswordStrength = { rating: 0, hint: ' ' };
const DURATION = 200;

/** Judging takes longer than a frame on slow phones, so it waits for a pause in the typing. */
const PAUSE = 200;

interface Props {
  password: string;
  registrationRedesignV1Enabled?: boolean;
}

const useStrength = (password: string) => {
  const [strength, setStrength] = useState(NONE);
  useEffect(() => {
    let isCurrent = true;
    const timer = setTimeout(() => {
      getPasswordStrength(password)
        .then(result => isCurrent && setStrength(result))
        .catch(recordError);
    }, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [password]);
  return strength;
};

const Meter = ({ password, registrationRedesignV1Enabled }: Props) => {
  const { rating, hint } = useStrength(password);
  const [progress] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (rating === 0) return;
    Animated.parallel([
      Animated.timing(progress, { toValue: rating, duration: DURATION, useNativeDriver: false }),
      Animated.timing(opacity, { toValue: 1, duration: DURATION, useNativeDriver: !isWeb }),
    ]).start();
  }, [rating, progress, opacity]);

  const inputRange = [0, 1, 2, 3];
  const outputRange = registrationRedesignV1Enabled ? REDESIGN_COLOURS : COLOURS;
  return (
    <Animated.View accessibilityLiveRegion="polite" style={{ opacity }}>
      <View style={[s.flx_row, s.aic, s.mt2]}>
        <View style={[s.flx_i, s.of_hidden, s.bg_strokeGray, bar, { borderRadius: bar.height }]}>
          <Animated.View
            testID="passwordStrengthFill"
            style={[
              bar,
              {
                width: progress.interpolate({ inputRange: [0, 3], outputRange: ['0%', '100%'] }),
                backgroundColor: progress.interpolate({ inputRange, outputRange }),
              },
            ]}
          />
        </View>
        <LMText
          I18nId={rating ? `sharedComponents.passwordStrength.${LABELS[rating]}` : undefined}
          style={[
            s.f6,
            s.b,
            s.tr,
            s.pl2,
            label,
            registrationRedesignV1Enabled ? s.gray40 : s.offBlack,
          ]}
        >
          {rating ? null : ' '}
        </LMText>
      </View>
      <LMSmallHintText style={s.mt1}>{hint}</LMSmallHintText>
    </Animated.View>
  );
};

/** Shows how hard a password is to guess. A new password starts a new meter. */
export const LMPasswordStrengthMeter = ({ password, ...rest }: Props) =>
  password ? <Meter password={password} {...rest} /> : null;

const bar = { height: 6 };
const label = { minWidth: '27%', flexGrow: 0 } as const;
