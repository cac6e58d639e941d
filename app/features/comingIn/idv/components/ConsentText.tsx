import { t } from '#/core/i18n/I18n';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { IDVConsentLink, openConsentLink } from '../openConsentLink';

const lineHeight = { lineHeight: 16.3 };

export const ConsentText = () => (
  <LMHtmlText
    html={t('idv.idvConfirmInfo.disclaimer', {
      eSignConsentLink: IDVConsentLink.ESignConsent,
      privacyPolicyLink: IDVConsentLink.PrivacyPolicy,
      firstElectronicBankPrivacyPolicyLink: IDVConsentLink.FirstElectronicBankPrivacyPolicy,
      termsOfServiceLink: IDVConsentLink.TermsOfService,
      solicitationDisclosureLink: IDVConsentLink.SolicitationDisclosure,
      creditReportAuthorisationLink: IDVConsentLink.CreditReportAuthorisation,
      buttonText: t('idv.idvConfirmInfo.cta'),
    })}
    color={palette.gray40}
    fontSize={10.3}
    lineHeight={lineHeight}
    containerStyle={s.mv3}
    // The renderer makes an address of the target; the attribute still holds the number.
    onLinkPress={(_event, _address, { href }) => openConsentLink(href)}
  />
);
