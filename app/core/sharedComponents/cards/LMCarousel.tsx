import { Children, type ReactNode, useState } from 'react';
import { Dimensions, FlatList, type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  style?: StyleProp<ViewStyle>;
  /** How much of the next page shows at the edge. */
  sectionOverlap?: number;
  children?: ReactNode;
}

const screenWidth = Dimensions.get('window').width;

export const LMCarousel = ({ style, sectionOverlap = 24, children }: Props) => {
  const [width, setWidth] = useState(screenWidth);
  const pageWidth = width - sectionOverlap;
  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)} style={style}>
      <FlatList
        horizontal
        pagingEnabled
        data={Children.toArray(children)}
        keyExtractor={(_page, index) => String(index)}
        renderItem={({ item }) => <View style={{ width: pageWidth }}>{item}</View>}
        getItemLayout={(_pages, index) => ({
          index,
          length: pageWidth,
          offset: index * pageWidth,
        })}
        showsHorizontalScrollIndicator={false}
        snapToAlignment="start"
        snapToInterval={pageWidth}
        decelerationRate="fast"
      />
    </View>
  );
};
