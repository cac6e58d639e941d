import { View } from 'react-native';

import { type GetOptions, untitledCard } from '#/core/navigation/presets';
import { s } from '#/core/styles/tachyons';
import { HelpCenterButton } from '../components/HelpCenterButton';

/** A help page's header leads on to the help centre. */
export const howItWorksOptions: GetOptions = props => {
  const { logParams }: { logParams?: { context?: string } } = props.route.params ?? {};
  return {
    ...untitledCard(props),
    headerRight: () => (
      <View style={s.mr3}>
        <HelpCenterButton context={logParams?.context} screen={props.route.name} />
      </View>
    ),
  };
};
