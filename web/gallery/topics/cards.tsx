/*
 * Shows the card, list, badge, accordion, carousel and swipe components with fixed sample content.
 * The component keeps no state and passes no data between sections, so anything that opens, slides
 * or swipes does so with state of its own. Some samples are long on purpose of layout, such as the
 * second accordion title and the store name in the list, and sit beside short ones for comparison.
 */
import { View } from 'react-native';

import { ListContainer } from '#/core/sharedComponents/cards/ListContainer';
import { ListContent } from '#/core/sharedComponents/cards/ListContent';
import { ListContentLoading } from '#/core/sharedComponents/cards/ListContentLoading';
import { LMAccordion } from '#/core/sharedComponents/cards/LMAccordion';
import { LMCard } from '#/core/sharedComponents/cards/LMCard';
import { CardBadgeColour, LMCardBadge } from '#/core/sharedComponents/cards/LMCardBadge';
import { LMCarousel } from '#/core/sharedComponents/cards/LMCarousel';
import { LMPageIndicator } from '#/core/sharedComponents/cards/LMPageIndicator';
import { LmSwipeableRow } from '#/core/sharedComponents/cards/LmSwipeableRow';
import { RadiusSeparator } from '#/core/sharedComponents/cards/RadiusSeparator';
import { SectionWithRadius } from '#/core/sharedComponents/cards/SectionWithRadius';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { Show } from '../Show';

/**
 * Shared by the three carousel pages. Those views have no children, so without the fixed height
 * they would have nothing to give them one. No width is set here.
 */
const page = [s.bg_gray94, s.br4, s.mr2, s.aic, s.jcc, { height: 100 }];

/**
 * The badges come from the values of CardBadgeColour, each used as key, colour and text, so a new
 * colour appears by itself. This relies on the values being strings: for a numeric enum,
 * Object.values would return the member names as well. The page indicator gets fixed numbers and
 * is not tied to the carousel above it, so swiping the carousel does not move it.
 */
export const Topic = () => (
  <View>
    <Show name="Accordion">
      <LMAccordion>
        <LMAccordion.Section title="When do I pay?">
          <LMText>Every two weeks, in four parts of the same size.</LMText>
        </LMAccordion.Section>
        <LMAccordion.Section title="What happens if a payment fails, and how can I change the date?">
          <LMText>We try again, and you can move a payment in the app.</LMText>
        </LMAccordion.Section>
      </LMAccordion>
    </Show>
    <Show name="Badges" style={[s.flx_row, s.flx_wrap, s.bg_accessory1, s.pa2, { gap: 6 }]}>
      {Object.values(CardBadgeColour).map(color => (
        <LMCardBadge key={color} color={color} text={color} showBadgeArrow />
      ))}
    </Show>
    <Show name="Card, section edges" style={[s.bg_gray94, s.pv3]}>
      <LMCard style={s.pa4}>
        <LMText>A card</LMText>
      </LMCard>
      <SectionWithRadius radiusPosition="bottom" />
      <View style={s.h2} />
      <SectionWithRadius radiusPosition="top" />
      <View style={[s.h3, s.bg_primary]} />
      <RadiusSeparator height={25} />
    </Show>
    <Show name="List">
      <ListContainer title="Stores nearby">
        <ListContent
          showLineSeparator
          title="Blocks of the High Street, where the name is long"
          subTitle="200 m"
          description="Open until 18:00"
        />
        <ListContentLoading />
      </ListContainer>
    </Show>
    <Show name="Carousel, pages">
      <LMCarousel>
        <View style={page} />
        <View style={page} />
        <View style={page} />
      </LMCarousel>
      <View style={[s.asc, s.mt2]}>
        <LMPageIndicator totalPages={4} activePage={1} animated={false} />
      </View>
    </Show>
    <Show name="Swipe to the left">
      <LmSwipeableRow
        rowContent={
          <View style={[s.pa3, s.bg_gray96]}>
            <LMText>Your payment is due tomorrow</LMText>
          </View>
        }
        buttonColor={palette.accessory5}
        buttonContent={<LMText style={s.white}>Delete</LMText>}
        buttonOnPress={() => {}}
      />
    </Show>
  </View>
);
