import { LMBlueLink } from '#/core/sharedComponents/buttons/LMBlueLink';
import { s } from '#/core/styles/tachyons';

interface Props {
  onPress: () => void;
  I18nId?: string;
}

/** The quiet way out, under a view's button. */
export const SkipLink = ({ onPress, I18nId = 'idCheck.idCheckPreview.skip' }: Props) => (
  <LMBlueLink
    I18nId={I18nId}
    onPress={onPress}
    style={[s.black, s.underline, s.tc, s.mt3, s.pv2]}
  />
);
