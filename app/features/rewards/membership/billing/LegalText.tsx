import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { palette } from '#/core/styles/palette';

const lineHeight = { lineHeight: 16.3 };

interface Props {
  /** Each of its links holds a number in place of an address. */
  html: string;
  onLinkPress: (link: number) => void;
}

export const LegalText = ({ html, onLinkPress }: Props) => (
  <LMHtmlText
    html={html}
    fontSize={10.3}
    lineHeight={lineHeight}
    color={palette.gray30}
    // The renderer makes an address of the target; the attribute still holds the number.
    onLinkPress={(_event, _address, { href }) => onLinkPress(Number.parseInt(href, 10))}
  />
);
