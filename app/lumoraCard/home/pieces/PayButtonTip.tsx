/*
 * Draws a black tip with an upward pointer that explains the pay button, naming the consumer's
 * active card in its text. The parent decides whether it is mounted and where it points; the tip
 * itself just reports that it should close.
 */
import { t } from '../../../i18n/I18n';
import { getActiveLumoraCardName } from '../../../membership/activeMemberSelectors';
import { LMCloseButton } from '../../../sharedComponents/buttons/LMCloseButton';
import { LMInfoTip } from '../../../sharedComponents/panels/LMInfoTip';
import { LMText } from '../../../sharedComponents/text/LMText';
import { useAppSelector } from '../../../state/hooks';
import { palette } from '../../../styles/palette';
import { s } from '../../../styles/tachyons';

interface Props {
  /** Of its pointer, from the right and from the top. */
  position: { x: number; y: number };
  /**
   * Called from two places, a press on the tip and its close button, so it should bear being
   * called more than once.
   */
  onClose: () => void;
}

export const PayButtonTip = ({ position, onClose }: Props) => {
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
  // The two coordinates go to different parts: `y` sets the top of the whole tip, `x` the
  // pointer's distance from the right. With `{ x: 24, y: 60 }` the tip starts 60 down and its
  // pointer sits 24 in from the right. The z-index lifts it over its siblings.
  return (
    <LMInfoTip
      containerBodyStyle={[s.bg_black, s.ph0]}
      containerStyle={[s.absolute, { top: position.y, zIndex: 100 }]}
      delay={1000}
      onPress={onClose}
      triangleColor={palette.black}
      trianglePointUp
      triangleStyle={[s.absolute, { right: position.x }]}
    >
      <LMText I18nId="preApprovals.inStoreToolTip.title" style={[s.b, s.f6, s.white, s.mr4]} />
      <LMText
        I18nId="preApprovals.inStoreToolTip.body"
        interpolationValues={{ authorise: t('authorise'), activeLMCardName }}
        style={[s.f7, s.white, s.mt1]}
      />
      <LMCloseButton
        color={palette.white}
        onPress={onClose}
        small
        style={{ top: -6, right: 6 }}
        testID="closePayButtonTip"
        type="thicker"
      />
    </LMInfoTip>
  );
};
