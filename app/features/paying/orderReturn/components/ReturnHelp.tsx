import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showHelpCenterReturnsAndRefunds } from '#/features/service/helpCentre/actions';

export interface ReturnHelpProps {
  textId: string;
  linkId: string;
}

export const ReturnHelp = ({ textId, linkId }: ReturnHelpProps) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  return (
    <LMText I18nId={textId} style={[s.f5, s.mb3]}>
      <InlineLink
        I18nId={linkId}
        onPress={() => dispatch(showHelpCenterReturnsAndRefunds(countryCode))}
      />
    </LMText>
  );
};
