import { useEffect, useState } from 'react';

import { environment } from '#/core/config/environment';
import type { dayjs } from '#/core/i18n/dayjs';

const TICK = 500;

const toTwoDigits = (value: number) => String(value).padStart(2, '0');

/**
 * The time that is left, as minutes and seconds. It has no text view of its own: put it into a text.
 * No screen has one yet.
 */
export const LMCountdownTimer = ({ endTime }: { endTime: dayjs.Dayjs }) => {
  const [secondsLeft, setSecondsLeft] = useState(0);
  useEffect(() => {
    const timer = setInterval(
      () => setSecondsLeft(Math.max(0, Math.floor(endTime.diff() / 1000))),
      TICK,
    );
    return () => clearInterval(timer);
  }, [endTime]);

  if (environment.isTest) return null;
  return `${toTwoDigits(Math.floor(secondsLeft / 60))}:${toTwoDigits(secondsLeft % 60)}`;
};
