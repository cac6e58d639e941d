/*
 * Builds the card's help page from one set of facts: they choose the introduction, decide whether
 * a setup button is shown, and go on to the hook that makes the foldable sections. The header, the
 * sections and an optional footer are then handed to the shared help layout, which does the
 * drawing.
 */
import { t } from '#/core/i18n/I18n';
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMButton } from '#/core/sharedComponents/buttons/LMButton';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { SmallPrint } from '#/core/sharedComponents/text/SmallPrint';
import { s } from '#/core/styles/tachyons';
import { HelpHowItWorks } from '#/features/service/helpCentre/howItWorks/HelpHowItWorks';
import { type HelpFacts, useHelpFacts } from './useHelpFacts';
import { useHelpSections } from './useHelpSections';

/**
 * Membership is tested first, so a member without a card still reads the member text. The wallet
 * flag only matters for a non-member whose card is added.
 */
const getIntroductionId = ({ isMember, isCardAdded, isDirectToWallet }: HelpFacts) => {
  if (isMember) return 'lumoraCard.howItWorks.body-active-member';
  if (!isCardAdded) return 'lumoraCard.howItWorks.body-no-card';
  return isDirectToWallet ? 'lumoraCard.howItWorks.body' : 'lumoraCard.howItWorks.legacy.body';
};

export const LumoraCardHowItWorks = () => {
  const facts = useHelpFacts();
  const items = useHelpSections(facts);

  const header = (
    <>
      <LMText
        accessibilityRole="header"
        I18nId="lumoraCard.howItWorks.title"
        style={[s.f2, s.b, s.mv3]}
      />
      <LMMarkupText>{t(getIntroductionId(facts), facts.values)}</LMMarkupText>
      {facts.isCardAdded ? null : (
        <LMButton
          I18nId="lumoraCard.howItWorks.setupNowBtn"
          onPress={() => NavigationService.navigate('lumoraCardAddToWallet')}
          semiRounded
          style={s.mt4}
          type="primary-dark"
        />
      )}
    </>
  );
  // Outside GB this is false, which React renders as nothing.
  const footer = facts.country === 'GB' && (
    <SmallPrint
      html={t('lumoraCard.howItWorks.termsAndConditions')}
      onLinkPress={() => NavigationService.navigate('termsWebView')}
    />
  );
  return <HelpHowItWorks FooterContent={footer} HeaderContent={header} items={items} />;
};
