/*
 * Decides when an ad's video runs and reports what happens to it. Focus and visibility together
 * give `paused`, and the player's callbacks give progress. Changes of sound or pause, like the
 * milestones, go out through `fireImpression` with the entry that the ad's `events` hold for that
 * metric.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import * as ids from '../constants';
import { fireImpression } from '../tracking';
import type { AdEventRecord } from '../types';

/** In order: each metric, and the share of the video from which it is due. */
const MILESTONES = [
  [ids.KEVEL_VIDEO_METRICS_START, 0],
  [ids.KEVEL_VIDEO_METRICS_FIRST_QUARTILE, 0.25],
  [ids.KEVEL_VIDEO_METRICS_MID_POINT, 0.5],
  [ids.KEVEL_VIDEO_METRICS_THIRD_QUARTILE, 0.75],
  [ids.KEVEL_VIDEO_METRICS_COMPLETE, 1],
];

/** Not of the value at mount. */
const useOnChange = (value: boolean, onChange: () => void) => {
  const last = useRef(value);
  const tell = useEffectEvent(onChange);
  useEffect(() => {
    if (value !== last.current) tell();
    last.current = value;
  }, [value]);
};

/** Plays an ad's video while it is in sight on the screen that has the focus, and reports how it is watched. */
export const useVideoAd = ({ events }: AdEventRecord) => {
  const [isVisible, setIsVisible] = useState(false);
  const [{ muted, paused }, setPlayback] = useState({ muted: true, paused: true });
  const [hasStarted, setHasStarted] = useState(false);
  const progress = useRef({ duration: 0, milestones: 0 });

  const isAway = !useIsFocused() || !isVisible;
  // Setting state during render restarts it before children are drawn, and the comparison ends the
  // loop. Leaving also mutes, and coming back keeps `muted` as it is, so the sound stays off until
  // it is toggled.
  if (isAway !== paused) setPlayback({ paused: isAway, muted: muted || isAway });

  const report = (metric: number) => fireImpression(events?.[metric]);
  useOnChange(muted, () =>
    report(muted ? ids.KEVEL_VIDEO_METRICS_MUTE : ids.KEVEL_VIDEO_METRICS_UNMUTE),
  );
  useOnChange(paused, () =>
    report(paused ? ids.KEVEL_VIDEO_METRICS_PAUSE : ids.KEVEL_VIDEO_METRICS_RESUME),
  );

  const onProgress = ({ currentTime }: { currentTime: number }) => {
    setHasStarted(true);
    const { duration, milestones } = progress.current;
    const next = MILESTONES.at(milestones);
    // `hasStarted` is still this render's value, so the first event only uncovers the video. One
    // event passes at most one milestone: with a duration of 8, a jump from 1 to 6.5 reports the
    // first quarter and leaves the half for the next event. After the fifth, `next` is undefined,
    // so repeats report nothing.
    if (!hasStarted || !next || currentTime < duration * next[1]) return;
    progress.current.milestones += 1;
    report(next[0]);
  };

  const onLoad = ({ duration }: { duration: number }) => {
    // Has to come before progress is judged: with the initial 0, every threshold would be 0.
    progress.current.duration = duration;
  };

  return {
    hasStarted,
    toggleMuted: () => setPlayback({ paused, muted: !muted }),
    onVisibilityChange: setIsVisible,
    player: { muted, paused, onLoad, onProgress, onError: () => setHasStarted(false) },
  };
};
