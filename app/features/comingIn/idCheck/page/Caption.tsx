import { LMText, type LMTextProps } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

interface Props extends LMTextProps {
  capitals?: boolean;
  bold?: boolean;
}

const inCapitals = { textTransform: 'uppercase' } as const;

/** Names the three fields of a date. */
export const Caption = ({ capitals, bold, ...text }: Props) => (
  <LMText {...text} style={[s.f7, s.mt4, bold && s.b, capitals && inCapitals]} />
);
