import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { s } from '#/core/styles/tachyons';

interface Props {
  I18nId: string;
  onPress: () => void;
  isPrimary?: boolean;
}

export const PillButton = ({ isPrimary = false, ...button }: Props) => (
  <LMButton {...button} small style={!isPrimary && [s.bg_gray94, s.b__gray94]} textStyle={s.f7} />
);
