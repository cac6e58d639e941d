import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';

type Piece = [text: string, isMatch: boolean];

/** The name, bold where it matches the query. */
export const highlightSearchResults = (match: { name: string; highlight?: unknown }) => (
  <LMText style={s.f5}>
    {Array.isArray(match.highlight)
      ? (match.highlight as Piece[]).map(([text, isMatch], index) => (
          <LMText key={index} style={isMatch && s.b}>
            {text}
          </LMText>
        ))
      : match.name}
  </LMText>
);
