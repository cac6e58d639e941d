/*
 * Steps an animating page through its stages: the title's end opens the content, and the caller's
 * contentShown opens the footer. A page that doesn't animate stays in the stage "still".
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { play, timed } from './timed';

const STAR_SHIFT = 10;

/** Title, content, footer and button come one after the other; a page that doesn't animate has them at once. */
export const usePageEntrance = (shouldAnimate: boolean) => {
  const [values] = useState(() => {
    // Takes the value for a page at rest; an animating page starts from 0 instead.
    const from = (still: number) => new Animated.Value(shouldAnimate ? 0 : still);
    return {
      title: from(1),
      footer: from(1),
      button: from(1),
      starScale: from(1),
      starX: from(STAR_SHIFT),
      starY: from(STAR_SHIFT),
    };
  });
  const [stage, setStage] = useState<'title' | 'content' | 'footer' | 'still'>(
    shouldAnimate ? 'title' : 'still',
  );

  useEffect(() => {
    const { title, footer, button, starScale, starX, starY } = values;
    if (stage === 'title') return play(timed(title, 1, 600), () => setStage('content'));
    if (stage !== 'footer') return undefined;
    // Footer and button take 600 ms each. The star then grows and drifts for 1000 ms and shrinks
    // away in the last 600.
    return play(
      Animated.sequence([
        timed(footer, 1, 200),
        timed(button, 1, 200),
        Animated.parallel([
          timed(starScale, 1, 600),
          timed(starX, STAR_SHIFT, 600),
          timed(starY, -STAR_SHIFT, 600),
        ]),
        timed(starScale, 0, 200),
      ]),
    );
  }, [stage, values]);

  return { ...values, showContent: stage !== 'title', contentShown: () => setStage('footer') };
};
