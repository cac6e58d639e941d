import { t } from '#/core/i18n/I18n';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { s } from '#/core/styles/tachyons';
import { IDVConsentLink, openConsentLink } from '../openConsentLink';

export const ConsentText = () => (
  <SmallPrint
    html={t('idv.idvConfirmInfo.disclaimer', {
      eSignConsentLink: IDVConsentLink.ESignConsent,
      privacyPolicyLink: IDVConsentLink.PrivacyPolicy,
      firstElectronicBankPrivacyPolicyLink: IDVConsentLink.FirstElectronicBankPrivacyPolicy,
      termsOfServiceLink: IDVConsentLink.TermsOfService,
      solicitationDisclosureLink: IDVConsentLink.SolicitationDisclosure,
      creditReportAuthorisationLink: IDVConsentLink.CreditReportAuthorisation,
      buttonText: t('idv.idvConfirmInfo.cta'),
    })}
    onLinkPress={openConsentLink}
    style={s.mv3}
  />
);
