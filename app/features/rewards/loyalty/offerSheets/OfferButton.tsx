import { LMActivityIndicator } from '#/core/sharedComponents/buttons/LMActivityIndicator';
import { LMButton, type LMButtonProps } from '#/core/sharedComponents/buttons/LMButton';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';

interface Props extends Pick<LMButtonProps, 'type' | 'disabled' | 'onPress' | 'style'> {
  label: string;
  /** Draws a spinner in the label's place. */
  isBusy?: boolean;
}

const spinner = { width: 24 };

export const OfferButton = ({ label, isBusy = false, type, style, ...rest }: Props) => (
  <LMButton
    {...rest}
    semiRounded
    type={type}
    accessibilityLabel={label}
    style={[s.mt3, { minHeight: 48 }, style]}
  >
    {isBusy ? (
      <LMActivityIndicator
        color={type === 'primary-dark' ? palette.white : palette.black}
        style={spinner}
      />
    ) : (
      label
    )}
  </LMButton>
);
