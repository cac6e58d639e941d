import { type Ref, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { t } from '#/core/i18n/I18n';
import type { ShipmentPreference } from '#/core/requests/kestro/calls/shipmentSchemas';
import { mobileApiProxyClient } from '#/core/requests/kestro/clients/mobileApiProxyClient';
import { LMSwitch } from '#/core/sharedComponents/pickers/LMSwitch';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { ShipmentSheet, type ShipmentSheetHandle } from '../components/ShipmentSheet';
import { useVisit } from '../useVisit';

interface Props {
  shipmentPreference?: ShipmentPreference | null;
  onDeletePress: () => void;
  onClosePress: () => void;
  ref?: Ref<ShipmentSheetHandle>;
}

interface SwitchRowProps {
  labelId: string;
  isOn: boolean;
  onToggle: () => void;
}

const SwitchRow = ({ labelId, isOn, onToggle }: SwitchRowProps) => (
  <View style={[s.flx_row, s.aic, s.pv3, s.bb, s.b__gray90]}>
    <LMText I18nId={labelId} style={[s.flx_i, s.f5, s.mr3]} />
    <LMSwitch accessibilityLabel={t(labelId)} onValueChange={onToggle} value={isOn} />
  </View>
);

/** They start from the first preference, and follow the consumer from then on. */
const NotificationSwitches = ({ preference }: { preference: ShipmentPreference }) => {
  const visit = useVisit();
  const [flags, setFlags] = useState({
    isPushNotificationsEnabled: Boolean(preference.isPushNotificationsEnabled),
    isEmailNotificationsEnabled: Boolean(preference.isEmailNotificationsEnabled),
  });

  const toggle = (flag: keyof typeof flags, errorId: string) => {
    const toggled = { ...flags, [flag]: !flags[flag] };
    setFlags(toggled);
    mobileApiProxyClient
      .updateShipmentPreferences({
        shipmentTrackingUuid: preference.shipmentTrackingUuid,
        ...toggled,
      })
      .catch(() => {
        visit.tellFailure(errorId);
        setFlags(shown => ({ ...shown, [flag]: flags[flag] }));
      });
  };

  const onTogglePushNotifications = () =>
    toggle('isPushNotificationsEnabled', 'shipmentTracking.menu.errorUpdatePush');
  const onToggleEmailNotifications = () =>
    toggle('isEmailNotificationsEnabled', 'shipmentTracking.menu.errorUpdateEmail');

  return (
    <>
      <SwitchRow
        isOn={flags.isPushNotificationsEnabled}
        labelId="shipmentTracking.menu.togglePush"
        onToggle={onTogglePushNotifications}
      />
      <SwitchRow
        isOn={flags.isEmailNotificationsEnabled}
        labelId="shipmentTracking.menu.toggleEmail"
        onToggle={onToggleEmailNotifications}
      />
    </>
  );
};

export const ShipmentTrackingMenu = ({
  shipmentPreference,
  onDeletePress,
  onClosePress,
  ref,
}: Props) => (
  <ShipmentSheet onClose={onClosePress} ref={ref}>
    <View style={[s.h3, s.jcc]}>
      <LMText
        accessibilityRole="header"
        I18nId="shipmentTracking.menu.preferences"
        style={[s.f4, s.b]}
      />
    </View>
    {shipmentPreference ? <NotificationSwitches preference={shipmentPreference} /> : null}
    <TouchableOpacity accessibilityRole="button" onPress={onDeletePress} style={s.pv3}>
      <LMText I18nId="shipmentTracking.menu.delete" style={[s.f5, s.error]} />
    </TouchableOpacity>
  </ShipmentSheet>
);
