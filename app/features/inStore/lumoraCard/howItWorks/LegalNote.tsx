/*
 * Renders legal HTML as small gray text, handing the caller's HTML, link handler and test id
 * straight through.
 */
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';

interface Props {
  html: string;
  onLinkPress: () => void;
  testID?: string;
}

const lineHeight = { lineHeight: 16.3 };

export const LegalNote = (props: Props) => (
  <LMHtmlText {...props} color={palette.gray30} fontSize={10.3} lineHeight={lineHeight} />
);
