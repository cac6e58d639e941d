import { useState } from 'react';
import { View } from 'react-native';

import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import type { PickerItem } from '#/core/sharedComponents/pickers/types';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { s } from '#/core/styles/tachyons';
import { openLinkingURL } from '#/features/service/links/openUrl';
import { Heading, MenuButton } from '../panels/pieces';
import { LINK_TYPES, SAMPLE_LINKS } from './sampleLinks';

const SORTED_SAMPLES = SAMPLE_LINKS.toSorted((a, b) => a.label.localeCompare(b.label));

interface ChoiceProps<Item> {
  items: readonly Item[];
  selected: Item;
  onSelect: (item: Item) => void;
  testID: string;
}

const Choice = <Item extends PickerItem>({ selected, onSelect, ...picker }: ChoiceProps<Item>) => (
  <LMPicker
    {...picker}
    onItemSelected={item => onSelect(item)}
    renderInput={() => (
      <View style={[s.flx_row, s.aic, s.jcsb, s.pv3, s.bb, s.b__gray80]}>
        <LMText style={s.gray40}>{selected.label}</LMText>
        <ChevronIconThinDown size={10} />
      </View>
    )}
    selectedItem={selected}
  />
);

export const DeepLinkingTest = () => {
  const [sample, setSample] = useState(SAMPLE_LINKS[0]);
  const [type, setType] = useState<(typeof LINK_TYPES)[number]>(LINK_TYPES[0]);

  const open = () =>
    openLinkingURL({ url: sample[type.value], forceExternalBrowser: type.value === 'external' });

  return (
    <>
      <Heading description="Pick the section and the type of deep linking you want to test.">
        Deep Linking
      </Heading>
      <LMText style={[s.f6, s.mt2]}>
        <LMText style={[s.f6, s.b]}>{'Note: '}</LMText>
        External links work only in the sandbox, with its shared test account.
      </LMText>
      <Choice items={SORTED_SAMPLES} onSelect={setSample} selected={sample} testID="sampleLink" />
      <Choice items={LINK_TYPES} onSelect={setType} selected={type} testID="linkType" />
      <MenuButton
        onPress={open}
      >{`Open a ${sample.label} deep link using ${type.label}`}</MenuButton>
    </>
  );
};
