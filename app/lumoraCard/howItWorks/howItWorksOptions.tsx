/*
 * Builds the header options of a help page from its route.
 */
import { View } from 'react-native';

import { HelpCenterButton } from '../../helpCentre/components/HelpCenterButton';
import { type GetOptions, untitledCard } from '../../navigation/presets';
import { s } from '../../styles/tachyons';

/** A help page's header leads on to the help centre. */
export const howItWorksOptions: GetOptions = props => {
  // A route opened without params has undefined here, hence the fallback.
  const { logParams }: { logParams?: { context?: string } } = props.route.params ?? {};
  return {
    ...untitledCard(props),
    // Comes after the spread, so it replaces any headerRight of the preset.
    headerRight: () => (
      <View style={s.mr3}>
        <HelpCenterButton context={logParams?.context} screen={props.route.name} />
      </View>
    ),
  };
};
