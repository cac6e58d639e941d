import type { ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle } from 'react-native';

import { NavigationService } from '#/core/navigation/NavigationService';
import { s } from '#/core/styles/tachyons';
import type { BlurbValue, Styler } from '../legalBlurbs';

const underlined: TextStyle = { textDecorationLine: 'underline' };

/** Gives the children of one text. Without a style the links have that text's colour. */
export const styleLegalBlurb = (
  linkStyle?: StyleProp<TextStyle>,
  onOpened?: (route: string) => void,
): Styler<ReactNode[]> => {
  const draw = (value: BlurbValue) =>
    typeof value === 'object' ? (
      <Text
        key={value.name}
        accessibilityRole="link"
        onPress={() => {
          NavigationService.navigate(value.route);
          onOpened?.(value.route);
        }}
        style={[s.b, underlined, linkStyle]}
      >
        {value.name}
      </Text>
    ) : (
      value
    );
  return (pieces, ...values) => pieces.flatMap((piece, place) => [piece, draw(values[place])]);
};
