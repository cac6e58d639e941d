import type { NavigationState } from '@react-navigation/native';
import { type ComponentProps, createContext, type ReactNode, useContext } from 'react';
import { View, type ViewStyle } from 'react-native';

import { isWeb } from '#/core/helpers/platform';
import { s } from '#/core/styles/tachyons';
import { ScreenLayout } from '../ScreenLayout';

/** Not the focus: the chosen tab stays in sight under a sheet. */
const ChosenTab = createContext<string | undefined>(undefined);

/** Unlike `display: none`, this keeps how far its lists are scrolled. */
const resting = { contentVisibility: 'hidden' } as ViewStyle;

const BrowserTab = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={[s.flx_i, useContext(ChosenTab) !== name && resting]}>{children}</View>
);

export const tabsLayout = ({
  state,
  children,
}: {
  state: NavigationState;
  children: ReactNode;
}) => <ChosenTab value={state.routes[state.index].name}>{children}</ChosenTab>;

/** A device detaches the tabs that aren't chosen. A browser would go on styling and painting them. */
export const tabLayout = (
  props: ComponentProps<typeof ScreenLayout> & { route: { name: string } },
) =>
  isWeb ? (
    <BrowserTab name={props.route.name}>{ScreenLayout(props)}</BrowserTab>
  ) : (
    ScreenLayout(props)
  );
