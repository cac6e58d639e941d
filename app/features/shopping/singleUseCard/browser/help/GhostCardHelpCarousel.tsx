import { useMemo, useState } from 'react';
import { Animated, FlatList, useWindowDimensions, View } from 'react-native';

import { ghostCardHelpAnimation1 } from '#/core/icons/ghostCardHelpAnimation1';
import { ghostCardHelpAnimation2 } from '#/core/icons/ghostCardHelpAnimation2';
import { ghostCardHelpAnimation3 } from '#/core/icons/ghostCardHelpAnimation3';
import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { s } from '#/core/styles/tachyons';
import type { GhostCardMerchant } from '../../merchant';
import { GhostCardHelpAnimationSlide } from './GhostCardHelpAnimationSlide';
import { HelpSteps } from './HelpSteps';
import { useHelpSlides } from './useHelpSlides';

const SLIDES = [ghostCardHelpAnimation1, ghostCardHelpAnimation2, ghostCardHelpAnimation3];

interface Props {
  merchant: GhostCardMerchant;
  playing: boolean;
}

export const GhostCardHelpCarousel = ({ merchant, playing }: Props) => {
  const { width } = useWindowDimensions();
  const [scrollX] = useState(() => new Animated.Value(0));
  const { list, players, index, show, onStepPress, onScroll, onScrollBeginDrag } = useHelpSlides(
    playing,
    width,
  );
  const showNext = useMemo(
    () => SLIDES.map((_, slide) => () => show((slide + 1) % SLIDES.length)),
    [show],
  );

  return (
    <>
      <HelpSteps merchant={merchant} currentSlideIndex={index} onStepPress={onStepPress} />
      <FlatList
        ref={list}
        testID="gcHelpCarousel"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={SLIDES}
        initialNumToRender={SLIDES.length}
        keyExtractor={(_, slide) => `gc-help-slide-${slide}`}
        getItemLayout={(_, slide) => ({ length: width, offset: slide * width, index: slide })}
        renderItem={({ item, index: slide }) => (
          <GhostCardHelpAnimationSlide
            ref={players[slide]}
            data={item}
            width={width}
            onAnimationFinish={showNext[slide]}
          />
        )}
        scrollEventThrottle={16}
        onScrollBeginDrag={onScrollBeginDrag}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          scrollX.setValue(contentOffset.x);
          onScroll(contentOffset.x);
        }}
      />
      <View style={[s.aic, s.mv3]}>
        <LMPageIndicator
          totalPages={SLIDES.length}
          activePage={index}
          scrollX={scrollX}
          scrollWidth={width}
        />
      </View>
    </>
  );
};
