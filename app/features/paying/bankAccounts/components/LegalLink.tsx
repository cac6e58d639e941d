/*
 * Renders a translated, underlined text that opens a legal page when pressed.
 */
import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props {
  I18nId: string;
  /**
   * Limited to routes that are opened without params, as none are passed.
   */
  route: 'installmentAgreementWebView' | 'privacyWebView';
}

/** A link inside a paragraph of small print. */
export const LegalLink = ({ I18nId, route }: Props) => (
  <LMText
    I18nId={I18nId}
    accessibilityRole="link"
    onPress={() => NavigationService.navigate(route)}
    style={[s.f6, s.underline]}
  />
);
