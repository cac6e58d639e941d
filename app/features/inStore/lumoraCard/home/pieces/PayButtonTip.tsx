import { t } from '#/core/i18n/I18n';
import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMInfoTip } from '#/core/sharedComponents/panels/LMInfoTip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { getActiveLumoraCardName } from '#/features/rewards/membership/activeMemberSelectors';

interface Props {
  /** Of its pointer, from the right and from the top. */
  position: { x: number; y: number };
  onClose: () => void;
}

export const PayButtonTip = ({ position, onClose }: Props) => {
  const activeLMCardName = useAppSelector(getActiveLumoraCardName);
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
