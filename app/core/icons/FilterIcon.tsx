/*
 * Hands `OpenSurfaceIcon` a shape of two sliders: knobs of radius 4.5 at x 8 and 16, each between
 * two separate pieces of rail.
 */
import { OpenSurfaceIcon, type OpenSurfaceIconProps } from './OpenSurfaceIcon';

export function FilterIcon(props: OpenSurfaceIconProps) {
  return (
    <OpenSurfaceIcon
      {...props}
      shape="M3.5 6.5a4.5 4.5 0 1 0 4.5-4.5 4.5 4.5 0 0 0-4.5 4.5ZM1 5.5h.7a1 1 0 0 1 0 2h-.7a1 1 0 0 1 0-2ZM15.5 5.5h7.5a1 1 0 0 1 0 2h-7.5a1 1 0 0 1 0-2ZM11.5 17.5a4.5 4.5 0 1 0 4.5-4.5 4.5 4.5 0 0 0-4.5 4.5ZM1 16.5h7.5a1 1 0 0 1 0 2h-7.5a1 1 0 0 1 0-2ZM22.3 16.5h.7a1 1 0 0 1 0 2h-.7a1 1 0 0 1 0-2Z"
    />
  );
}
