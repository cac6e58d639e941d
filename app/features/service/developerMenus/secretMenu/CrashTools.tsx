import { View } from 'react-native';

import { LMText } from '#/core/sharedComponents/text/LMText';
import { useAppDispatch, useAppSelector } from '#/core/state/hooks';
import { s } from '#/core/styles/tachyons';
import { logReduxToCrashReporterChanged } from '#/features/service/device/actions';
import { Heading, MenuButton, MenuSwitch } from '../panels/pieces';

const LOGGING = "Log the store's state to the crash reporter for this run of the app";

const crash = () => {
  throw new Error('Test Crash');
};

/** Nothing reads the switch: the state holds tokens and personal details, which no report may carry. */
export const CrashTools = () => {
  const dispatch = useAppDispatch();
  const isLogging = useAppSelector(state => state.device.logReduxToCrashReporter);
  return (
    <>
      <View style={[s.flx_row, s.aic]}>
        <LMText style={[s.flx_i, s.f6, s.mr3]}>{LOGGING}</LMText>
        <MenuSwitch
          label={LOGGING}
          onFlip={() => dispatch(logReduxToCrashReporterChanged(!isLogging))}
          value={isLogging}
        />
      </View>
      <Heading description="Force a crash to send all logs to the crash reporter">
        Force Crash
      </Heading>
      <MenuButton onPress={crash}>Crash Now</MenuButton>
    </>
  );
};
