import { View } from 'react-native';

import { getRegistrationRedesignV1Enabled } from '#/core/featureFlags/selectors';
import { isWeb } from '#/core/helpers/platform';
import { useAppSelector } from '#/core/state/hooks';
import { ChoiceBox, ChoiceLine } from '../../fields/choiceFaces';

interface Props {
  placeholder: string;
  choice?: string;
}

/** How a choice looks while its list is closed. */
export const SelectorFace = ({ placeholder, choice }: Props) => {
  const isRedesigned = useAppSelector(getRegistrationRedesignV1Enabled);
  return (
    // Browsers take the name of the button from it.
    <View accessibilityLabel={isWeb ? placeholder : undefined}>
      {isRedesigned ? (
        <View aria-hidden>
          <ChoiceBox label={choice} placeholder={placeholder} />
        </View>
      ) : (
        <ChoiceLine label={choice} placeholder={placeholder} />
      )}
    </View>
  );
};
