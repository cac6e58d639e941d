import type { ReactNode } from 'react';
import { Circle, ClipPath, Ellipse, G, Image, Path, Rect, Svg } from 'react-native-svg';

import { drawLogo } from '#/backend/shop/pictures/logos';
import { stores } from '#/backend/shop/stores';
import { LUMORA_ARTWORK, VARNEL_ARTWORK } from '#/core/sharedComponents/logos/brandArtwork';
import { palette } from '#/core/styles/palette';
import { lettering, letteringWidth } from '../drawing/lettering';
import type { Picture } from '../drawing/renderPictures';

const { black, white, primary, secondary, tertiary, accessory1, accessory2, accessory3 } = palette;

const picture = (width: number, height: number, content: ReactNode): Picture => ({
  width,
  height,
  drawing: (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      {content}
    </Svg>
  ),
});

const line = (d: string, stroke: string, strokeWidth: number) => (
  <Path
    d={d}
    stroke={stroke}
    strokeWidth={strokeWidth}
    strokeLinecap="round"
    strokeLinejoin="round"
  />
);

/** `anchor` says which point of the text lies at x: 0 its start, 1 its end. */
const words = (text: string, [x, y]: number[], height: number, colour: string, anchor = 0.5) =>
  line(
    lettering(text, { x: x - letteringWidth(text, height) * anchor, y, height }),
    colour,
    height / 5.5,
  );

const waves = (transform: string, colour: string) => (
  <G transform={transform}>
    {line('M0 -4a7 7 0 0 1 0 8M6 -8a14 14 0 0 1 0 16M12 -12a21 21 0 0 1 0 24', colour, 2.6)}
  </G>
);

interface Face {
  brand: 'Lumora' | 'Varnel';
  isMember?: boolean;
  network?: string;
}

const card = ({ brand, isMember, network }: Face, width = 343, height = 200) => {
  const [ground, ring, sun, ink] = isMember
    ? [black, palette.gray20, accessory2, white]
    : [primary, '#BFD7FF', tertiary, black];
  const { shapes, viewBox } = brand === 'Lumora' ? LUMORA_ARTWORK : VARNEL_ARTWORK;
  const clip = `card${width}x${height}`;
  return (
    <>
      <ClipPath id={clip}>
        <Rect width={width} height={height} rx={16} />
      </ClipPath>
      <G clipPath={`url(#${clip})`}>
        <Rect width={width} height={height} fill={ground} />
        <Circle cx={width - 24} cy={10} r={132} fill={ring} />
        <Circle cx={width - 24} cy={10} r={78} fill={sun} />
      </G>
      <Path
        d={shapes.join('')}
        fill={ink}
        transform={`translate(20 14) scale(${25 / viewBox[2]}) translate(0 ${-viewBox[0]})`}
      />
      <Rect x={22} y={78} width={40} height={30} rx={6} fill={accessory2} />
      {line('M23 93h38M36 79v28M48 79v28', '#C9821C', 1)}
      {waves('translate(76 93)', ink)}
      {isMember && words('Crest', [22, height - 22], 13, accessory2, 0)}
      {network && words(network, [width - 22, height - 22], 13, ink, 1)}
    </>
  );
};

const phone = (screen: ReactNode) => (
  <>
    <Rect width={136} height={252} rx={24} fill={black} />
    <Rect x={6} y={6} width={124} height={240} rx={19} fill={white} />
    <Rect x={51} y={13} width={34} height={7} rx={3.5} fill={black} />
    {screen}
  </>
);

const badge = (x: number, y: number, mark: string) => (
  <G transform={`translate(${x} ${y})`}>
    <Circle r={19} fill={secondary} stroke={white} strokeWidth={4} />
    {line(mark, white, 3.4)}
  </G>
);

const PLUS = 'M-8 0h16M0 -8v16';
const TICK = 'M-8 1l5 5 11-12';

const WALLETS = { ios: 'Apple Wallet', android: 'Google Pay', samsungpay: 'Samsung Pay' };

/** The card slides into a phone that shows the wallet's other cards. */
const addToWallet = (face: Face, wallet: string) =>
  picture(
    320,
    270,
    <>
      <Circle cx={160} cy={135} r={126} fill={tertiary} />
      <G transform="translate(92 9)">
        {phone(
          <>
            {words(wallet, [68, 46], 9, black)}
            {[secondary, accessory2, accessory1].map((fill, index) => (
              <Rect
                key={fill}
                x={16}
                y={182 + index * 13}
                width={104}
                height={28}
                rx={7}
                fill={fill}
              />
            ))}
          </>,
        )}
      </G>
      <G transform="translate(66 84) rotate(-6) scale(.54)">
        <Rect x={-5} y={-5} width={353} height={210} rx={21} fill={white} />
        {card(face)}
      </G>
      {badge(252, 68, PLUS)}
    </>,
  );

const walletButton = (wallet: string) => {
  const text = `Add to ${wallet}`;
  const left = (280 - 38 - letteringWidth(text, 12)) / 2;
  return picture(
    280,
    52,
    <>
      <Rect width={280} height={52} rx={12} fill="black" />
      <G transform={`translate(${left} 16)`}>
        <Rect x={3} width={20} height={10} rx={3} fill={accessory2} />
        <Rect y={5} width={26} height={16} rx={4} fill={white} />
        <Circle cx={20} cy={13} r={2} fill="black" />
      </G>
      {words(text, [left + 38, 32], 12, white, 0)}
    </>,
  );
};

/** The phone is held to a store's reader. */
const tapToPay = (face: Face, amount: string) =>
  picture(
    300,
    240,
    <>
      <Circle cx={150} cy={118} r={112} fill={tertiary} />
      <Ellipse cx={150} cy={226} rx={120} ry={8} fill={accessory3} />
      <Rect x={186} y={84} width={82} height={142} rx={14} fill={secondary} />
      <Rect x={195} y={95} width={64} height={40} rx={6} fill={white} />
      {words(amount, [227, 120], 10, black)}
      {[0, 1, 2, 3, 4, 5, 6, 7, 8].map(key => (
        <Rect
          key={key}
          x={196 + (key % 3) * 22}
          y={147 + Math.floor(key / 3) * 22}
          width={18}
          height={15}
          rx={4}
          fill={key === 8 ? accessory2 : primary}
        />
      ))}
      {waves('translate(160 104) scale(1.3)', secondary)}
      <G transform="translate(52 20) rotate(6) scale(.78)">
        {phone(
          <>
            <G transform="translate(14 42) scale(.315)">{card(face)}</G>
            {badge(68, 164, TICK)}
          </>,
        )}
      </G>
    </>,
  );

const logoOf = (index: number, x: number, y: number, size: number) => {
  const store = stores.filter(({ hasLocations }) => hasLocations)[index];
  const href = `data:image/svg+xml,${encodeURIComponent(drawLogo(store))}`;
  return <Image href={href} x={x} y={y} width={size} height={size} />;
};

const topBrands = (firstStore: number) =>
  picture(
    300,
    240,
    [0, 1, 2, 3, 4, 5].map(place => (
      <G
        key={place}
        transform={`translate(${8 + (place % 3) * 98} ${18 + Math.floor(place / 3) * 98 + (place % 3 === 1 ? 18 : 0)})`}
      >
        <Rect width={88} height={88} rx={20} fill={place % 2 ? '#FFF1E8' : tertiary} />
        {logoOf(firstStore + place, 14, 14, 60)}
      </G>
    )),
  );

const topDeals = (firstStore: number) =>
  picture(
    300,
    240,
    ['20% off', '15% off', '30% off'].map((deal, row) => (
      <G key={deal} transform={`translate(${row % 2 ? 36 : 12} ${12 + row * 76})`}>
        <Rect width={252} height={64} rx={16} fill={tertiary} />
        <Rect x={8} y={8} width={48} height={48} rx={12} fill={white} />
        {logoOf(firstStore + row, 14, 14, 36)}
        {line('M72 25h56', black, 7)}
        {line('M72 41h36', primary, 6)}
        <Rect x={152} y={17} width={88} height={30} rx={15} fill={secondary} />
        {words(deal, [196, 37], 10, white)}
      </G>
    )),
  );

const lumora: Face = { brand: 'Lumora' };
const varnel: Face = { brand: 'Varnel' };
const masterCard: Face = { ...lumora, network: 'Mastercard' };
const memberVisa: Face = { ...lumora, isMember: true, network: 'VISA' };
const memberMasterCard: Face = { ...masterCard, isMember: true };

const forWallets = (stem: string, face: Face, endings = Object.keys(WALLETS)) =>
  Object.fromEntries(
    Object.entries(WALLETS)
      .filter(([ending]) => endings.includes(ending))
      .map(([ending, wallet]) => [`${stem}_${ending}`, addToWallet(face, wallet)]),
  );

const byName: Record<string, Picture> = {
  'lumora/en/lumoraCard': picture(343, 192, card(lumora, 343, 192)),
  'varnel/en/varnelCard': picture(343, 192, card(varnel, 343, 192)),
  'lumora/en/membershipVisaCard': picture(327, 198, card(memberVisa, 327, 198)),
  'lumora/en/membershipMasterCard': picture(327, 198, card(memberMasterCard, 327, 198)),
  ...forWallets('lumora/en/addLumoraCardToWallet', lumora),
  ...forWallets('varnel/en/addLumoraCardToWallet', varnel),
  ...forWallets('lumora/en/addLumoraMasterCardToWallet', masterCard, ['ios', 'android']),
  ...forWallets('lumora/en/addMembershipVisaCardToWallet', memberVisa),
  ...forWallets('lumora/en/addMembershipMasterCardToWallet', memberMasterCard),
  'lumora/en/appleWalletButton': walletButton(WALLETS.ios),
  'lumora/en/googlePayButton': walletButton(WALLETS.android),
  'lumora/en/samsungPayButton': walletButton(WALLETS.samsungpay),
  'varnel/en/educationCardActivate_ios': tapToPay(varnel, '80.00'),
  'lumora/en/shopInStoreUS': tapToPay(lumora, '$80.00'),
  'lumora/en/shopInStore': tapToPay(lumora, '$96.00'),
  'varnel/en/shopInStoreGB': tapToPay(varnel, '64.00'),
  'lumora/en/topBrandsUS': topBrands(0),
  'lumora/en/topBrands': topBrands(2),
  'lumora/en/topDealsUS': topDeals(0),
  'lumora/en/topDeals': topDeals(3),
};

export const serviceCardPictures = Object.fromEntries(
  Object.entries(byName).map(([name, drawn]) => [
    `features/inStore/lumoraCard/images/${name}`,
    drawn,
  ]),
);
