/*
 * A medal with two ribbons, drawn on the open surface.
 */
import { OpenSurfaceIcon, type OpenSurfaceIconProps } from './OpenSurfaceIcon';

export function MedalIcon(props: OpenSurfaceIconProps) {
  // `shape` follows the spread, so it wins over a `shape` among the props.
  return (
    <OpenSurfaceIcon
      {...props}
      shape="M4 8a8 8 0 1 0 8-8 8 8 0 0 0-8 8ZM10 8a2 2 0 1 0 2-2 2 2 0 0 0-2 2ZM18.51 14.51a9.2 9.2 0 0 1-5.36 2.62l2.59 6.26a.5 .5 0 0 0 .84 .14l1.82-2.1 3.04 .37a.5 .5 0 0 0 .52-.69l-2.99-7.1a9.2 9.2 0 0 1-.46 .5ZM2.04 21.11l2.99-7.1a9.2 9.2 0 0 0 5.82 3.12l-2.59 6.26a.5 .5 0 0 1-.84 .14l-1.82-2.1-3.04 .37a.5 .5 0 0 1-.52-.69Z"
    />
  );
}
