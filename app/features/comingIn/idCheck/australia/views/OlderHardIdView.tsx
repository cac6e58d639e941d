import { t } from '#/core/i18n/I18n';
import { LMTabHeader } from '#/core/sharedComponents/progress/LMTabHeader';
import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { getCountryCode } from '#/features/account/consumer/selectors';
import { showHelpCenterIdCheck } from '#/features/service/helpCentre/actions';
import { getErrorMessage, getIsPosting, getRejectedBereaus } from '../../selectors';
import { DocumentForm } from '../documents/DocumentForm';
import { AuPage } from './AuPage';
import { BureauHint } from './BureauHint';
import type { HardIdProps } from './HardIdView';
import { OlderSkipLink } from './OlderSkipLink';

const TABS = [
  { kind: 'driverLicence', titleId: 'idCheck.idCheckForm.tabOptions.driverLicence' },
  { kind: 'medicare', titleId: 'idCheck.idCheckForm.tabOptions.medicare' },
  { kind: 'passport', titleId: 'idCheck.idCheckForm.tabOptions.passport' },
] as const;

export const OlderHardIdView = ({ documents, onClose }: HardIdProps) => {
  const dispatch = useAppDispatch();
  const countryCode = useAppSelector(getCountryCode);
  const bureaus = useAppSelector(getRejectedBereaus);
  const error = useAppSelector(getErrorMessage);

  return (
    <AuPage
      titleId="idCheck.title"
      isLoading={useAppSelector(getIsPosting)}
      corner={<OlderSkipLink onSkip={onClose} />}
      pinned={bureaus && <BureauHint codes={bureaus} />}
    >
      <LMText I18nId="idCheck.auCreditHeader.hardIdHint1" style={[s.f5, s.mv3]}>
        <InlineLink
          I18nId="idCheck.auCreditHeader.hardIdHint2"
          onPress={() => dispatch(showHelpCenterIdCheck(countryCode))}
          style={[s.secondary, s.b, { textDecorationLine: 'none' }]}
        />
        {t('idCheck.auCreditHeader.hardIdHint3')}
      </LMText>
      {error ? <LMErrorText>{error}</LMErrorText> : null}
      <LMTabHeader
        options={TABS.map(({ titleId }, index) => ({
          name: t(titleId),
          selected: index === documents.tabIndex,
          onPress: () => documents.setTabIndex(index),
        }))}
      />
      <DocumentForm kind={TABS[documents.tabIndex].kind} documents={documents} />
    </AuPage>
  );
};
