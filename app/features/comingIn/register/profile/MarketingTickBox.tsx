import { settings } from '#/core/config/settings';
import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  isTicked: boolean;
  onChange: (isTicked: boolean) => void;
}

export const MarketingTickBox = ({ isTicked, onChange }: Props) => (
  <LMCheckbox
    selected={isTicked}
    onPress={() => onChange(!isTicked)}
    containerStyle={[s.aifs, s.mt3]}
  >
    <LMText
      I18nId="register.nameContainer.tickBox"
      interpolationValues={{ appName: settings.appName }}
      style={[s.f7, s.gray40]}
    />
  </LMCheckbox>
);
