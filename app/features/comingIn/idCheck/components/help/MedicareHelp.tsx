import { View } from 'react-native';

import { LMStaticModalWrapper } from '#/core/sharedComponents/containers/LMStaticModalWrapper';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { Asked, SpecimenCard, Words } from './specimenParts';

/** Shows where a Medicare card has its numbers. */
export const MedicareHelp = () => (
  <LMStaticModalWrapper>
    <View style={s.mt6}>
      <SpecimenCard ground="#CDE8CF" description="A specimen Medicare card">
        <Words x={324} y={32} size={18} isBold isAtEnd fill={palette.mossGem}>
          Medicare
        </Words>
        <Asked x={14} y={42} width={130} label="Medicare number" value="1234 56789 0" />
        <Asked x={14} y={92} label="Reference number" value="1" />
        <Asked x={122} y={92} width={150} label="Full name on card" value="ALEX M CITIZEN" />
        <Words x={22} y={152} size={13}>
          2
        </Words>
        <Words x={130} y={152} size={13}>
          SAM J CITIZEN
        </Words>
        <Asked x={246} y={162} width={80} label="Valid to" value="08/2031" />
      </SpecimenCard>
    </View>
  </LMStaticModalWrapper>
);
