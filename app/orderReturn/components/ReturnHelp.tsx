import { getCountryCode } from '../../consumer/selectors';
import { showHelpCenterReturnsAndRefunds } from '../../helpCentre/actions';
import { InlineLink } from '../../sharedComponents/text/InlineLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '../../state/hooks';
import { s } from '../../styles/tachyons';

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
