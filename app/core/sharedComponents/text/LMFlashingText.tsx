import { useEffect, useState } from 'react';

import { s } from '#/core/styles/tachyons';
import { LMText, type LMTextProps } from './LMText';

const BLINK_INTERVAL = 500;

export const LMFlashingText = ({ style, ...rest }: LMTextProps) => {
  const [visible, setVisible] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setVisible(wasVisible => !wasVisible), BLINK_INTERVAL);
    return () => clearInterval(timer);
  }, []);
  return <LMText {...rest} style={[visible ? s.o_100 : s.o_0, style]} />;
};
