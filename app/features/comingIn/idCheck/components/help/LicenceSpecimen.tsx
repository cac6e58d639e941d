import { Circle, G, Path, Rect } from 'react-native-svg';

import { palette } from '#/core/styles/palette';
import { Asked, SpecimenCard, Words } from './specimenParts';

export interface LicenceDesign {
  issuer: string;
  band: string;
  ground: string;
  licenceNumber: string;
  /** Only the newer cards have one. */
  cardNumber?: string;
  hasCardNumberOnBack?: boolean;
  version?: string;
}

const Portrait = ({ colour }: { colour: string }) => (
  <G>
    <Rect x={240} y={88} width={84} height={108} rx={6} fill={palette.white} />
    <Circle cx={282} cy={129} r={20} fill={colour} opacity={0.45} />
    <Path d="M248 196c0-27 14-41 34-41s34 14 34 41Z" fill={colour} opacity={0.45} />
  </G>
);

export const LicenceFront = ({ design, isNewer }: { design: LicenceDesign; isNewer: boolean }) => {
  const { issuer, band, ground, licenceNumber, cardNumber, hasCardNumberOnBack, version } = design;
  return (
    <SpecimenCard ground={ground} description={`Front of a specimen licence, ${issuer}`}>
      <Path d="M0 14A14 14 0 0 1 14 0h312a14 14 0 0 1 14 14v22H0Z" fill={band} />
      <Words x={16} y={23} size={14} isBold fill={palette.white}>
        Driver Licence
      </Words>
      <Words x={324} y={23} isAtEnd fill={palette.white}>
        {issuer}
      </Words>
      <Words x={16} y={62} size={14} isBold>
        Alex Morgan CITIZEN
      </Words>
      <Words x={16} y={80}>
        12 Sample Street
      </Words>
      <Words x={16} y={95}>
        Exampletown
      </Words>
      <Asked x={14} y={108} label="Licence number" value={licenceNumber} />
      {version ? <Asked x={124} y={108} width={64} label="Version" value={version} /> : null}
      {isNewer && cardNumber && !hasCardNumberOnBack ? (
        <Asked x={222} y={43} width={104} label="Card number" value={cardNumber} />
      ) : null}
      <Words x={16} y={176} size={9.5} fill={palette.gray30}>
        Date of birth
      </Words>
      <Words x={16} y={193} size={12} isBold>
        05 MAR 1990
      </Words>
      <Path d="M128 192c10-26 14-24 12-4 8-16 12-14 13-2 9-12 14 6 24-4s16 4 34-2" {...ink} />
      <Portrait colour={band} />
    </SpecimenCard>
  );
};

export const LicenceBack = ({
  design: { issuer, ground, cardNumber },
}: {
  design: LicenceDesign;
}) => (
  <SpecimenCard ground={ground} description={`Back of a specimen licence, ${issuer}`}>
    <Rect y={22} width={340} height={38} fill={palette.gray60} />
    <Words x={16} y={86} isBold>
      Conditions
    </Words>
    {[190, 220, 140].map((width, line) => (
      <Rect
        key={width}
        x={16}
        y={98 + 14 * line}
        width={width}
        height={5}
        rx={2.5}
        opacity={0.15}
      />
    ))}
    <Asked x={218} y={160} width={108} label="Card number" value={cardNumber ?? ''} />
  </SpecimenCard>
);

const ink = { fill: 'none', stroke: palette.gray30, strokeWidth: 1.4 };
