import type { StyleProp, ViewStyle } from 'react-native';

import { LMCloseButton } from '#/core/sharedComponents/buttons/LMCloseButton';
import { LMInfoTip } from '#/core/sharedComponents/panels/LMInfoTip';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { updateShowOfferSharingTooltip } from '../actions';
import { getShowOfferSharingTooltip } from '../selectors';

interface Props {
  I18nId: string;
  trianglePointUp?: boolean;
  /** From the triangle to the right edge. */
  triangleRight: number;
  style: StyleProp<ViewStyle>;
}

const closeStyle: ViewStyle = { top: -10, right: 4 };

/** Points at a share button until it has been pressed once on this phone. */
export const SharingTip = ({ I18nId, trianglePointUp, triangleRight, style }: Props) => {
  const dispatch = useAppDispatch();
  if (!useAppSelector(getShowOfferSharingTooltip)) return null;
  const dismiss = () => dispatch(updateShowOfferSharingTooltip(false));
  return (
    <LMInfoTip
      onPress={dismiss}
      trianglePointUp={trianglePointUp}
      triangleColor={palette.primary}
      triangleStyle={[s.absolute, { right: triangleRight }]}
      containerStyle={[s.absolute, { zIndex: 100 }, style]}
      containerBodyStyle={[s.bg_primary, s.ph0]}
    >
      <LMText I18nId={I18nId} style={[s.f6, s.mr4]} />
      <LMCloseButton
        small
        type="thicker"
        color={palette.black}
        onPress={dismiss}
        style={closeStyle}
      />
    </LMInfoTip>
  );
};
