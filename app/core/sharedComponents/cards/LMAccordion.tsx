import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AccordionSection, type AccordionSectionProps } from './AccordionSection';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** Sections, written `LMAccordion.Section`. */
  children?: ReactNode;
}

/** Sections of which at most one is open. */
export const LMAccordion = ({ style, children }: Props) => {
  const [openPosition, setOpenPosition] = useState<number>();
  return (
    <View style={style}>
      {Children.map(children, (child, position) => {
        if (!isValidElement<AccordionSectionProps>(child)) {
          // oxlint-disable-next-line no-console -- a developer's mistake
          console.warn('Accordion Compnent must have AccordionSection child elements');
          return null;
        }
        return cloneElement(child, {
          expanded: position === openPosition,
          onPress: () => {
            setOpenPosition(position === openPosition ? undefined : position);
            child.props.onPress?.();
          },
        });
      })}
    </View>
  );
};

LMAccordion.Section = AccordionSection;
