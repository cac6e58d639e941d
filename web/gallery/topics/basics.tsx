import { View } from 'react-native';

import { LMAnimatedTextLabel } from '#/core/sharedComponents/text/LMAnimatedTextLabel';
import { LMErrorText } from '#/core/sharedComponents/text/LMErrorText';
import { LMFlashingText } from '#/core/sharedComponents/text/LMFlashingText';
import { LMHeader } from '#/core/sharedComponents/text/LMHeader';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { LMMarkupText } from '#/core/sharedComponents/text/LMMarkupText';
import { LMSeparator } from '#/core/sharedComponents/text/LMSeparator';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import { FONT_STEPS } from '#/core/styles/typeScale';
import { Show } from '../Show';

const PANGRAM = 'Pay in four, à votre rythme: £1,234.50';

const HTML =
  '<p>Earn <b>5 points</b> for each $1.</p><ul><li>One list item</li><li>Another, with <a href="https://example.com">a link</a></li></ul><box>In a box</box>';

export const Topic = () => (
  <View>
    <Show name="Type scale">
      {FONT_STEPS.map(step => (
        <LMText key={step} style={s[step]}>{`${step} ${PANGRAM}`}</LMText>
      ))}
    </Show>
    <Show name="Cuts: regular, semibold, bold, italic, spaced">
      <LMText>{PANGRAM}</LMText>
      <LMText semibold>{PANGRAM}</LMText>
      <LMText style={s.b}>{PANGRAM}</LMText>
      <LMText italic>{PANGRAM}</LMText>
      <LMText letterSpaced>{PANGRAM}</LMText>
    </Show>
    <Show name="Header, with an error">
      <LMHeader split subheader="We will text you a code to check that it is you.">
        What is your mobile number?
      </LMHeader>
      <LMHeader isError subheader="Please try again">
        Whoops
      </LMHeader>
      <LMErrorText>Please enter a valid email address</LMErrorText>
    </Show>
    <Show name="Markup, HTML, blinking">
      <LMMarkupText>{'Your <b>first payment</b> is due <b>today</b>.'}</LMMarkupText>
      <LMHtmlText html={HTML} />
      <LMFlashingText>|</LMFlashingText>
    </Show>
    <Show name="Loading: text, bar, over the content">
      <LMText loading style={s.f3}>
        $1,234.50
      </LMText>
      <LMHorizontalLoader style={s.mv2} />
      <LMHorizontalLoader shimmerOnTop>
        <LMText>Seen through the shimmer</LMText>
      </LMHorizontalLoader>
    </Show>
    <Show name="Separator, growing label" style={{ height: 160 }}>
      <LMSeparator />
      <LMAnimatedTextLabel textLabel="10% off your next order" style={{ left: 60 }} />
    </Show>
    <Show name="Palette" style={[s.flx_row, s.flx_wrap]}>
      {Object.entries(palette).map(([name, color]) => (
        <View key={name} style={{ width: 84, margin: 3 }}>
          <View style={[s.h2, s.br2, s.ba, s.b__gray90, { backgroundColor: color }]} />
          <LMText numberOfLines={1} style={[s.f8, { color }]}>
            {name}
          </LMText>
        </View>
      ))}
    </Show>
  </View>
);
