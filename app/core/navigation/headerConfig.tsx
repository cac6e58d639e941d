import type { StackHeaderLeftProps, StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';

import { LMBackButton } from '#/core/sharedComponents/buttons/LMBackButton';
import { fontFamilies } from '#/core/styles/fontFamilies';
import { palette } from '#/core/styles/palette';
import { goBackOnce } from './goBackOnce';
import type { ScreenProps } from './lazyScreen';

interface HeaderConfig extends ScreenProps {
  options?: { border?: boolean; backgroundColor?: string };
  headerRight?: () => ReactNode;
  backButtonColor?: string;
  backTitle?: string;
  /** Without a back title of its own, the button names the screen before. */
  dynamicBackTitle?: boolean;
}

interface HeaderParams {
  title?: string;
  backTitle?: string;
}

const ROUTES_WITHOUT_WAY_BACK = ['preApproval', 'registerAddCard'];

const flat = { borderBottomWidth: 0, shadowOpacity: 0, elevation: 0 };

/** The header of most screens. */
export const headerConfig = ({
  navigation,
  route,
  options: { border = false, backgroundColor } = {},
  headerRight,
  backButtonColor = palette.black,
  backTitle,
  dynamicBackTitle = false,
}: HeaderConfig): StackNavigationOptions => {
  const params: HeaderParams = route.params ?? {};
  const hasWayBack = !ROUTES_WITHOUT_WAY_BACK.includes(route.name);
  const renderBackButton = ({ label }: StackHeaderLeftProps) => (
    <LMBackButton
      color={backButtonColor}
      onPress={() => goBackOnce(navigation)}
      text={backTitle || params.backTitle || (dynamicBackTitle ? label : undefined)}
    />
  );
  return {
    title: params.title ?? '',
    headerTintColor: palette.secondary,
    headerTitleStyle: {
      color: palette.black,
      fontFamily: fontFamilies.regular,
      fontSize: 12,
      textAlign: 'center',
    },
    headerTitleAlign: 'left',
    headerLeft: hasWayBack ? renderBackButton : () => null,
    headerRight,
    headerStyle: {
      backgroundColor: backgroundColor || palette.white,
      ...(border ? { elevation: 2 } : flat),
    },
  };
};

/** Screens of the sign-up continue their white page into the header. */
export const onboardingNavigationOptions: StackNavigationOptions = {
  headerStyle: { backgroundColor: palette.white, ...flat },
};
