import { memo } from 'react';

import { palette } from '#/core/styles/palette';
import { StoreLogo, type StoreLogoProps } from './StoreLogo';

interface Props extends StoreLogoProps {
  tintColor?: string;
  /** Receives the label of the element that is missing. */
  onError?: (label: string) => void;
}

const MERCHANT_LOGO_LABEL = 'Merchant logo';

export const LMStoreLogo = memo(function LMStoreLogo({
  tintColor = palette.black,
  onError,
  ...rest
}: Props) {
  return (
    <StoreLogo {...rest} tintColor={tintColor} onError={() => onError?.(MERCHANT_LOGO_LABEL)} />
  );
});
