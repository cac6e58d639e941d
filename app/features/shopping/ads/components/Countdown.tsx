import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import * as timeDiff from '#/core/i18n/timeDiff';
import { CountdownText, type TimeLeft } from './CountdownText';

const TICK = 1000;

interface Props {
  endTime: string;
  timeZone?: string;
  /** Comes one tick after zero is shown, and on every tick from then on. */
  onTimeEnd?: () => void;
  /** Told on every tick what was shown until then. */
  getTimeRemaining?: (shown: TimeLeft) => void;
  isQuiet?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const timeLeftUntil = (endTime: string, timeZone?: string): TimeLeft => {
  const { asDays, hours, minutes, seconds } = timeDiff.getTimeRemaining(endTime, timeZone);
  return { days: asDays, hours, minutes, seconds };
};

const Ticking = ({ endTime, timeZone, onTimeEnd, getTimeRemaining, ...look }: Props) => {
  const [shown, setShown] = useState(() => timeLeftUntil(endTime, timeZone));

  const tick = useEffectEvent(() => {
    setShown(timeLeftUntil(endTime, timeZone));
    getTimeRemaining?.(shown);
    if (Object.values(shown).every(part => part === 0)) onTimeEnd?.();
  });

  useEffect(() => {
    const timer = setInterval(() => tick(), TICK);
    return () => clearInterval(timer);
  }, []);

  if (Number.isNaN(shown.seconds)) return null;
  return <CountdownText {...shown} {...look} />;
};

/** Draws nothing for an end that can't be read. */
export const Countdown = (props: Props) => (
  <Ticking key={`${props.endTime} ${props.timeZone}`} {...props} />
);
