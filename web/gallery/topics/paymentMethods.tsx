import { View } from 'react-native';

import { s } from '#/core/styles/tachyons';
import { ApplePayListItem } from '#/features/paying/applePay/components/ApplePayListItem';
import { ApplePayListItemNew } from '#/features/paying/applePay/components/ApplePayListItemNew';
import { CompactTindlePayListItem } from '#/features/paying/tindlePay/components/CompactTindlePayListItem';
import { TindlePayListItem } from '#/features/paying/tindlePay/components/TindlePayListItem';
import { Show } from '../Show';

const tindleTag = '$jordan-pays';
const inList = { profilePaymentMethods: true, showPreferredLabel: true, onPress: () => {} };
const toChoose = { selectable: true, onPress: () => {} };

export const Topic = () => (
  <View>
    <Show name="In a list">
      <TindlePayListItem {...inList} tindleTag={tindleTag} />
      <ApplePayListItemNew {...inList} />
    </Show>
    <Show name="To choose from">
      <TindlePayListItem {...toChoose} tindleTag={tindleTag} disabled />
      <ApplePayListItemNew {...toChoose} selected />
    </Show>
    <Show name="Over the details">
      <TindlePayListItem paymentDetail tindleTag={tindleTag} style={s.bw0} />
    </Show>
    <Show name="Compact">
      <CompactTindlePayListItem {...toChoose} tindleTag={tindleTag} selected showPreferredLabel />
      <ApplePayListItem {...toChoose} />
      <ApplePayListItem {...toChoose} selected disabled />
    </Show>
  </View>
);
