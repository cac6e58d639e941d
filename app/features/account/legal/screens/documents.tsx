import { LegalPage } from '../components/LegalPage';
import * as addresses from '../legalAddresses';

export const TermsContainer = ({ anchor }: { anchor?: string }) => (
  <LegalPage
    nameId="sharedComponents.termsOfService"
    getUrl={(country, locale) => addresses.getTermsOfServiceURL(country, locale, anchor)}
  />
);

/** With `plus`, that of the membership card. */
export const CardAgreementContainer = ({ plus, anchor }: { plus?: boolean; anchor?: string }) => (
  <LegalPage
    nameId="sharedComponents.cardAgreement"
    getUrl={(country, locale) => addresses.getCardAgreementURL(country, locale, plus, anchor)}
  />
);

/** The route reads `enableAnimation`. */
export const LoyaltyTermsContainer = (_props: { enableAnimation?: boolean }) => (
  <LegalPage
    nameId="loyaltyV2.termsAndConditions.webViewTitle"
    getUrl={addresses.getLoyaltyTermsURL}
  />
);

export const PrivacyContainer = () => (
  <LegalPage nameId="sharedComponents.privacyPolicy" getUrl={addresses.getPrivacyPolicyURL} />
);

export const CookiesPolicyScreen = () => (
  <LegalPage nameId="consumer.profileTab.privacySettings" getUrl={addresses.getDataAnalyticsUrl} />
);

export const CRPContainer = () => (
  <LegalPage nameId="sharedComponents.crp" getUrl={addresses.getCreditReportingPolicyURL} />
);

export const OptOutContainer = () => <LegalPage getUrl={addresses.getOptOutURL} />;

export const InstallmentContainer = () => (
  <LegalPage nameId="sharedComponents.installmentAgreement" getUrl={addresses.getInstallmentURL} />
);

export const ReduceLimitArticleContainer = () => (
  <LegalPage
    nameId="consumer.deactivateAccount.mainPage.articleTitle"
    getUrl={addresses.getReduceLimitArticleURL}
  />
);

export const ChangeNameArticleContainer = () => (
  <LegalPage
    nameId="consumer.deactivateAccount.mainPage.articleTitle"
    getUrl={addresses.getChangeNameArticleURL}
  />
);

export const AccountDisclosureContainer = () => (
  <LegalPage
    nameId="sharedComponents.cardAccountDisclosure"
    getUrl={addresses.getAccountDisclosureUrl}
  />
);

export const BankAgreementContainer = () => (
  <LegalPage nameId="sharedComponents.bankAgreement" getUrl={addresses.getBankAgreementUrl} />
);

export const CardSolicitationDisclosureContainer = () => (
  <LegalPage
    nameId="sharedComponents.cardSolicitationDisclosure"
    getUrl={addresses.getCardSolicitationDisclosureUrl}
  />
);

export const CashbackTermsContainer = () => (
  <LegalPage nameId="sharedComponents.cashbackTerms" getUrl={addresses.getCashbackTermsUrl} />
);
