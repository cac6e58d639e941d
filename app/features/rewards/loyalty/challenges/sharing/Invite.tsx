import { Path } from 'react-native-svg';

import { type DrawingSize, SizedDrawing } from '#/core/icons/SizedDrawing';

/** A raised hand that holds up a phone. */
export const Invite = ({ width = 36, height = 80, style }: DrawingSize) => (
  <SizedDrawing width={width} height={height} viewBox="0 0 36 80" style={style}>
    {/* Arm and sleeve */}
    <Path d="M12 46h12v34H12z" fill="#FFD7C2" stroke="#15181F" strokeWidth={1.5} />
    <Path d="M9 62h18v18H9z" fill="#A8C8FF" stroke="#15181F" strokeWidth={1.5} />
    {/* Phone */}
    <Path
      d="M11 2h14a3 3 0 0 1 3 3v32a3 3 0 0 1-3 3H11a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3z"
      fill="#15181F"
    />
    <Path d="M10.5 6h15v27h-15z" fill="#EDF9DE" />
    <Path
      d="M18 13.500c1.6-3 6-2 6 1.5 0 3.5-4 6-6 8-2-2-6-4.5-6-8 0-3.5 4.4-4.5 6-1.500z"
      fill="#F4643B"
    />
    {/* Thumb and fingers */}
    <Path
      d="M28 27c3 0 4 2.5 3 5l-3 10c-1 4-4 7-9 7s-10-3-11-8l-1-5c-.6-3 2.4-4 4-2l2 3h9z"
      fill="#FFD7C2"
      stroke="#15181F"
      strokeWidth={1.5}
      strokeLinejoin="round"
    />
    <Path
      d="M8 20c-4 0-5 3.5-2.5 5H8M8 26c-4 0-5 3.5-2.5 5H8"
      fill="#FFD7C2"
      stroke="#15181F"
      strokeWidth={1.5}
      strokeLinecap="round"
    />
  </SizedDrawing>
);
