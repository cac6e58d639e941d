/*
 * Supplies a card brand's colours and lettering to the shared card mark.
 */
import { CardMark, type CardMarkProps } from './CardMark';

const NAME =
  'M 5.33  5.3L 8.93  14.3L 12.53  5.3M 15.59  5.3L 15.59  14.3M 23.74  6.3C 23.01  5.39  21.64  5.05  20.46  5.49C 19.28  5.93  18.63  7.03  18.89  8.11C 19.14  9.2  20.25  9.98  21.53  9.98L 21.53  9.98C 22.9  9.98  24.07  10.7  24.35  11.7C 24.63  12.71  23.92  13.72  22.67  14.12C 21.42  14.53  19.95  14.22  19.17  13.38M 27.47  14.3L 31.07  5.3L 34.67  14.3M 28.73  11.24L 33.41  11.24';

export function VisaIcon(props: CardMarkProps) {
  // The fixed values follow the spread, so callers cannot change them; the letters are open lines
  // and need a `weight`.
  return <CardMark {...props} ground="#1C3F94" accent="#F2A900" name={NAME} weight={2.2} />;
}
