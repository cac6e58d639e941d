/*
 * Small print with an optional link inside the same text, so that both wrap as one paragraph. An
 * empty link drops the separating space as well as the call to action.
 */
import { openLinkingURL } from '../../links/openUrl';
import { InlineLink } from '../../sharedComponents/text/InlineLink';
import { LMText } from '../../sharedComponents/text/LMText';
import { s } from '../../styles/tachyons';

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
