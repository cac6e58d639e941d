import { CardMark, type CardMarkProps } from './CardMark';

const NAME =
  'M 4.32  13.8L 7.52  5.8L 10.72  13.8M 5.44  11.08L 9.6  11.08M 13.12  13.8L 13.12  5.8L 16.72  11L 20.32  5.8L 20.32  13.8M 27.36  5.8L 22.72  5.8L 22.72  13.8L 27.36  13.8M 22.72  9.8L 26.72  9.8M 29.76  5.8L 35.68  13.8M 35.68  5.8L 29.76  13.8';

export function AmericanExpressIcon(props: CardMarkProps) {
  return <CardMark {...props} ground="#2671B9" accent="#BFD9EE" name={NAME} weight={2} />;
}
