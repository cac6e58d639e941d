import { View } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import type { DisputeRecord } from '../../answers';

interface Props {
  dispute: DisputeRecord;
  merchantName?: string;
}

const OPEN = { backgroundColor: '#f5cec7' };
const CLOSED = { backgroundColor: '#d9e3f3' };

export const DisputeBanner = ({ dispute, merchantName }: Props) => (
  <View style={[s.pa3, s.mb3, dispute.status === 'CLOSE' ? CLOSED : OPEN]} testID="disputeBanner">
    <LMText
      I18nId="orders.reportProblem.orderUpdate"
      interpolationValues={{ consumerDisplayState: dispute.consumerDisplayState }}
      style={s.f6}
    >
      <LMText
        I18nId="orders.reportProblem.viewDetails"
        accessibilityRole="link"
        onPress={() =>
          NavigationService.navigate('disputeDetails', { data: dispute, merchantName })
        }
        style={[s.f6, s.b, s.underline]}
      />
    </LMText>
  </View>
);
