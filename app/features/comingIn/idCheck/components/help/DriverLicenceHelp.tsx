import { View } from 'react-native';

import { getAuDLCardNumberState } from '#/core/featureFlags/fieldSelectors';
import { ownEntry } from '#/core/helpers/ownEntry';
import { LMStaticModalWrapper } from '#/core/sharedComponents/containers/LMStaticModalWrapper';
import { useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { LicenceBack, type LicenceDesign, LicenceFront } from './LicenceSpecimen';

const OCHRE = { band: '#9A5B13', ground: '#FBF0D5' };
const SEA = { band: '#1F5C99', ground: '#DFECF8' };
const GUM = { band: '#2E6B4F', ground: '#E1F1E5' };
const EARTH = { band: '#9E3B2C', ground: '#FBE6DD' };

const onBack = (cardNumber: string) => ({ cardNumber, hasCardNumberOnBack: true });

const DESIGNS: Record<string, LicenceDesign> = {
  NSW: { ...OCHRE, issuer: 'New South Wales', licenceNumber: '12345678', cardNumber: '1234567890' },
  QLD: { ...EARTH, issuer: 'Queensland', licenceNumber: '123456789', cardNumber: 'AB12345678' },
  SA: { ...SEA, issuer: 'South Australia', licenceNumber: 'A12345', ...onBack('D01234567') },
  TAS: { ...GUM, issuer: 'Tasmania', licenceNumber: 'A12345', ...onBack('T12345678') },
  VIC: { ...SEA, issuer: 'Victoria', licenceNumber: '123456789', ...onBack('P1234567') },
  WA: { ...OCHRE, issuer: 'Western Australia', licenceNumber: '1234567', ...onBack('L123456789') },
  NT: { ...EARTH, issuer: 'Northern Territory', licenceNumber: '1234567', ...onBack('12345678') },
  ACT: {
    ...GUM,
    issuer: 'Australian Capital Territory',
    licenceNumber: '1234567',
    cardNumber: 'A123456789',
  },
  NZ: { ...GUM, issuer: 'New Zealand', licenceNumber: 'AB123456', version: '123' },
};

/** Shows where a licence has its numbers. */
export const DriverLicenceHelp = ({ stateCode = 'NSW' }: { stateCode?: string }) => {
  const isNewer = useAppSelector(getAuDLCardNumberState)?.includes(stateCode) ?? false;
  const design = ownEntry(DESIGNS, stateCode);
  return (
    <LMStaticModalWrapper>
      {design ? (
        <View style={[s.mt6, { gap: 32 }]}>
          <LicenceFront design={design} isNewer={isNewer} />
          {isNewer && design.hasCardNumberOnBack ? <LicenceBack design={design} /> : null}
        </View>
      ) : null}
    </LMStaticModalWrapper>
  );
};
