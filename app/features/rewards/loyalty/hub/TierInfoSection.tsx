/*
 * Renders one collapsible section of program information, made of HTML paragraphs and tables,
 * along with a placeholder for the time before the sections arrive. Each section holds its own
 * open state, so several can be open at once. Opening one starts a short timer that then asks the
 * parent to scroll to it, and closing or unmounting clears that timer.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useEffectEvent } from '#/core/helpers/useEffectEvent';
import { ChevronIconFilled } from '#/core/icons/ChevronIconFilled';
import { AccordionSection } from '#/core/sharedComponents/cards/AccordionSection';
import { LMHorizontalLoader } from '#/core/sharedComponents/text/LMHorizontalLoader';
import { LMHtmlText } from '#/core/sharedComponents/text/LMHtmlText';
import { getLineHeightForFont, s, sizes } from '#/core/styles/tachyons';

interface LoyaltyTierInfoRow {
  description: string;
  value: string | number;
}

/** Each entry is a paragraph of HTML or a table. */
export interface LoyaltyTierInfoSection {
  /**
   * Serves as the key in the bottom sheet's list, so it must be unique among the sections.
   */
  title: string;
  contents: (string | LoyaltyTierInfoRow[])[];
}

/**
 * Milliseconds between a section's opening and the scroll, so that the scroll does not start at
 * the moment the height begins to change.
 */
const SCROLL_DELAY = 250;

/**
 * Descriptions and values are both rendered as HTML, so markup in them takes effect; numbers are
 * turned into strings first. Rows are keyed by description, which must not repeat within a table.
 */
const InfoTable = ({ rows }: { rows: LoyaltyTierInfoRow[] }) => (
  <View style={[s.bg_gray96, s.br4, s.of_hidden, s.mv2]}>
    {rows.map(({ description, value }) => (
      <View
        key={description}
        accessible
        style={[s.flx_row, s.aic, s.jcsb, s.pa3, s.bb, s.b__white]}
      >
        <View style={[s.flx_i, s.mr2]}>
          <LMHtmlText html={`<b>${description}</b>`} fontSize={sizes.f7} lineHeight={s.lh_f7} />
        </View>
        <LMHtmlText html={String(value)} fontSize={sizes.f7} lineHeight={s.lh_f7} />
      </View>
    ))}
  </View>
);

interface Props {
  section: LoyaltyTierInfoSection;
  /** Brings the section to the top of its list. */
  scrollToSection: () => void;
  /**
   * Sets the starting state and nothing more. A later change of this prop neither opens nor closes
   * the section.
   */
  opened?: boolean;
}

export const InfoSection = ({ section, scrollToSection, opened = false }: Props) => {
  const [isOpen, setIsOpen] = useState(opened);
  // The parent passes a new function on each of its renders. Wrapped like this, it can stay out of
  // the effect's dependencies, so a render of the parent does not restart the timer.
  const scroll = useEffectEvent(scrollToSection);

  // Runs on mount as well, so a section that starts open also asks for a scroll, after 250 ms.
  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => scroll(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [isOpen]);

  return (
    <AccordionSection
      expanded={isOpen}
      icon={<ChevronIconFilled size={16} />}
      onPress={() => setIsOpen(!isOpen)}
      separator={false}
      title={section.title}
      titleStyle={s.f3}
    >
      {section.contents.map((entry, index) => {
        // An entry that is not a string is an array of rows. Entries have no id of their own, so
        // their position is the key.
        if (typeof entry !== 'string') return <InfoTable key={index} rows={entry} />;
        return (
          <View key={index} style={s.mv2}>
            <LMHtmlText html={entry} fontSize={sizes.f6} lineHeight={s.lh_f6} />
          </View>
        );
      })}
    </AccordionSection>
  );
};

/**
 * The height follows the font step, so a bar takes up as much as a line of that text.
 */
const Bar = ({ width = '100%', step }: { width?: '60%' | '70%' | '100%'; step: 'f1' | 'f4' }) => (
  <LMHorizontalLoader width={width} height={getLineHeightForFont(step)} style={[s.br4, s.mb2]} />
);

const HeaderLoading = () => (
  <View style={[s.flx_row, s.aic, s.jcsb, s.mv3]}>
    <Bar step="f1" width="60%" />
    <LMHorizontalLoader
      width={getLineHeightForFont('f5')}
      height={getLineHeightForFont('f5')}
      style={s.br4}
    />
  </View>
);

/**
 * Mirrors the list as it first appears: an open section with its body, then three closed headers.
 */
export const InfoSectionLoading = () => (
  <View aria-busy testID="tierInfoLoading">
    <HeaderLoading />
    <Bar step="f4" />
    <Bar step="f4" width="70%" />
    <View style={s.mh3}>
      <Bar step="f1" />
    </View>
    {[1, 2].map(pair => (
      <View key={pair}>
        <Bar step="f4" />
        <Bar step="f4" width="70%" />
      </View>
    ))}
    <HeaderLoading />
    <HeaderLoading />
    <HeaderLoading />
  </View>
);
