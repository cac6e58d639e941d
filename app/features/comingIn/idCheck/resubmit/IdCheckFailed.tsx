import { getUKIdRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { SkipLink } from '../components/SkipLink';
import { CheckPage, Paragraph } from '../page/CheckPage';
import { ButtonV2, CornerCross, InlineLink } from '../page/controls';
import { getNzPolicyV2Enabled } from '../selectors';
import type { AcceptedKind } from '../types';

interface Props {
  countryCode: string;
  acceptedDocuments: (AcceptedKind | undefined)[];
  onContinue?: () => void;
  onClose: () => void;
  showHelp?: (countryCode: string) => void;
}

const showHowToVerify = () => NavigationService.navigate('idCheckVerifyAccountWebView');

const Advice = ({ countryCode, acceptedDocuments, showHelp }: Props) => {
  const openHelp = () => showHelp?.(countryCode);
  if (countryCode !== 'NZ') {
    return (
      <>
        <Paragraph I18nId="idCheck.idCheckFailed.verifyIdentity" />
        <Paragraph I18nId="idCheck.idCheckFailed.helpGenericCopy1">
          {' '}
          <InlineLink I18nId="idCheck.idCheckFailed.helpGenericCopy2" onPress={openHelp} />{' '}
          {t('idCheck.idCheckFailed.helpGenericCopy3')}
        </Paragraph>
      </>
    );
  }
  const howMany = acceptedDocuments.length
    ? 'idCheck.idCheckFailed.doc1'
    : 'idCheck.idCheckFailed.doc2';
  return (
    <>
      <Paragraph I18nId="idCheck.idCheckFailed.verifyIdentity_NZ" testID="verifyIdentity" />
      <Paragraph I18nId="idCheck.idCheckFailed.requirementCopy1">
        {' '}
        <LMText I18nId={howMany} style={[s.f5, s.b]} />{' '}
        {t('idCheck.idCheckFailed.requirementCopy2')}
      </Paragraph>
      <Paragraph I18nId="idCheck.idCheckFailed.helpCopy1">
        {' '}
        <InlineLink I18nId="idCheck.idCheckFailed.helpCopy2" onPress={openHelp} />{' '}
        {t('idCheck.idCheckFailed.helpCopy3')}
      </Paragraph>
    </>
  );
};

export const IdCheckFailed = (props: Props) => {
  const { countryCode, onContinue, onClose } = props;
  const isUKRedesigned = useAppSelector(getUKIdRegistrationRedesignV1Enabled);
  const isPolicyV2 = useAppSelector(getNzPolicyV2Enabled);

  if (isUKRedesigned && countryCode === 'GB') {
    return (
      <CheckPage
        corner={<CornerCross onPress={onClose} />}
        headingId="idCheck.idCheckFailed.headerV2"
        foot={
          <>
            <ButtonV2 I18nId="idCheck.idCheckFailed.onContinue" onPress={showHowToVerify} />
            <SkipLink I18nId="idCheck.skip" onPress={onClose} />
          </>
        }
      >
        <Paragraph I18nId="idCheck.idCheckFailed.description" />
      </CheckPage>
    );
  }
  if (isPolicyV2 && countryCode === 'NZ') {
    return (
      <CheckPage
        headingId="idCheck.titleV2"
        foot={
          <>
            <ButtonV2 I18nId="idCheck.idCheckFailed.submit" onPress={showHowToVerify} />
            {onContinue && <SkipLink onPress={onContinue} />}
          </>
        }
      >
        <Paragraph I18nId="idCheck.nzPolicyChange.failedInstruction" />
      </CheckPage>
    );
  }
  return (
    <CheckPage
      headingId={onContinue && 'idCheck.idCheckFailed.header'}
      foot={
        onContinue && (
          <LMButton semiRounded I18nId="idCheck.idCheckFailed.onContinue" onPress={onContinue} />
        )
      }
    >
      <Advice {...props} />
    </CheckPage>
  );
};
