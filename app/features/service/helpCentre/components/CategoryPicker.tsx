import { StyleSheet, View } from 'react-native';

import { amplitudeClient } from '#/core/analytics/facade';
import { t } from '#/core/i18n/I18n';
import { ChevronIconThinDown } from '#/core/icons/ChevronIconThinDown';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { palette } from '#/core/styles/palette';
import { s } from '#/core/styles/tachyons';
import type { Section } from '../content/records';

interface Props {
  sections: Section[];
  selectedId?: string;
  onSelect: (sectionId: string) => void;
}

export const CategoryPicker = ({ sections, selectedId, onSelect }: Props) => {
  const items = sections.map(({ id, name }) => ({ label: name, value: id, key: Number(id) }));
  const selected = items.find(({ key }) => key === Number(selectedId));

  const renderInput = () => (
    <View style={[s.flx_row, s.aic, s.ph3, s.pv2, styles.box]}>
      <View style={[s.flx_i, s.mr2]}>
        <LMText
          I18nId="helpSupport.chooseOne"
          style={selected ? [s.f7, s.gray40] : [s.f5, s.black]}
        />
        {selected ? <LMText style={[s.f5, s.black]}>{selected.label}</LMText> : null}
      </View>
      <ChevronIconThinDown size={14} />
    </View>
  );

  return (
    <View style={s.mt3}>
      <LMPickerNew
        containerTitle={t('helpSupport.categories')}
        items={items}
        keyExtractor={({ value }) => value}
        onItemSelected={({ label, value }) => {
          onSelect(value);
          amplitudeClient.logEventWithProps('Selected FAQ Category', { category: label });
        }}
        renderInput={renderInput}
        selectedItem={selected}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  box: { minHeight: 60, borderRadius: 12, borderWidth: 0.5, borderColor: palette.gray80 },
});
