/*
 * Lays a countdown over the lower left corner of a simple banner; an end time that is absent,
 * empty or made of spaces leaves the picture bare.
 */
import { s } from '#/core/styles/tachyons';
import { Countdown } from '../components/Countdown';
import type { BannerProps } from './AdPressable';
import { SimpleBanner } from './SimpleBanner';

interface Props extends BannerProps {
  /** Comes every second once the time is up: see `useOncePerCountdown`. */
  onTimeEnd?: () => void;
}

/**
 * `onTimeEnd` goes to the countdown alone; the other props reach `SimpleBanner`.
 */
export const CountdownBanner = ({ onTimeEnd, ...banner }: Props) => {
  const { endtime, timeZone } = banner.event;
  return (
    <SimpleBanner {...banner}>
      {endtime?.trim() ? (
        <Countdown
          endTime={endtime}
          timeZone={timeZone}
          onTimeEnd={onTimeEnd}
          style={[s.absolute, s.left_3, s.bottom_3]}
          testID="adCountdown"
        />
      ) : null}
    </SimpleBanner>
  );
};
