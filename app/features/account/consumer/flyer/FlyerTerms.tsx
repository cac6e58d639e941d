import { InlineLink } from '#/core/sharedComponents/text/InlineLink';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';

interface Props {
  text: string;
  cta: string;
  /** Empty where the terms have no page. */
  link: string;
}

export const FlyerTerms = ({ text, cta, link }: Props) => (
  <LMText style={[s.f6, s.gray40, s.mt4]}>
    {text}
    {link ? ' ' : null}
    {link ? (
      <InlineLink onPress={() => openLinkingURL({ url: link })} style={[s.f6, s.b]}>
        {cta}
      </InlineLink>
    ) : null}
  </LMText>
);
