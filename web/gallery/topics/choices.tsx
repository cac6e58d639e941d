/*
 * Shows pickers, radio buttons, segments and checkboxes. Where a choice can be changed, Hold
 * supplies the current value and a setter to its render function, and the control reports a new
 * choice through that setter. The radio buttons and the last checkbox have fixed props instead and
 * stay as drawn.
 */
import { View } from 'react-native';

import { LMTextInput } from '#/core/sharedComponents/inputs/LMTextInput';
import { LMCheckbox } from '#/core/sharedComponents/pickers/LMCheckbox';
import { LMPicker } from '#/core/sharedComponents/pickers/LMPicker';
import { LMPickerNew } from '#/core/sharedComponents/pickers/LMPickerNew';
import { LMRadioButton } from '#/core/sharedComponents/pickers/LMRadioButton';
import { SegmentedControl, Tab } from '#/core/sharedComponents/pickers/SegmentedControl';
import { LMText } from '#/core/sharedComponents/text/LMText';
import { Hold, Show } from '../Show';

/**
 * Both pickers use this array, and both start from its first element itself, not a copy, so the
 * selected item is identical to one in the list. The third label is far longer than the rest, to
 * show how a row copes with it.
 */
const ITEMS = [
  { label: 'New South Wales' },
  { label: 'Victoria' },
  { label: 'The card that I paid the last four orders with, which ends in 4242' },
  { label: 'Queensland' },
  { label: 'Western Australia' },
  { label: 'South Australia' },
  { label: 'Tasmania' },
];
const LONG =
  'Tick this box to receive offers, feature updates and special announcements from us or our partners';

/**
 * Crossed with checked being false and then true, these four give 2 × 4 = 8 radio buttons.
 */
const CHOICES = [
  { selected: false },
  { selected: true },
  { selected: false, disabled: true },
  { selected: true, disabled: true },
];

/**
 * The radio key joins checked and the props as JSON, for example [true,{"selected":false}],
 * because the props alone occur twice. In the segments one boolean drives both tabs, the first
 * through its negation, so exactly one is selected at a time.
 */
export const Topic = () => (
  <View>
    <Show name="Picker">
      <Hold start={ITEMS[0]}>
        {(item, onChange) => (
          <LMPicker
            items={ITEMS}
            title="State or territory"
            selectedItem={item}
            onItemSelected={onChange}
            testID="picker"
            renderInput={() => (
              <LMTextInput placeholder="State" value={item.label} editable={false} />
            )}
          />
        )}
      </Hold>
    </Show>
    <Show name="Framed picker">
      <Hold start={ITEMS[0]}>
        {(item, onChange) => (
          <LMPickerNew
            items={ITEMS}
            containerTitle="Why do you want to close your account?"
            selectedItem={item}
            onItemSelected={onChange}
            inputContainerTitle={<LMText>Reason</LMText>}
            renderInput={() => (
              <LMTextInput placeholder="Reason" value={item.label} editable={false} />
            )}
          />
        )}
      </Hold>
    </Show>
    <Show name="Radio buttons: off, on, disabled" style={{ flexDirection: 'row', gap: 16 }}>
      {[false, true].map(checked =>
        CHOICES.map(props => (
          <LMRadioButton key={JSON.stringify([checked, props])} checked={checked} {...props} />
        )),
      )}
    </Show>
    <Show name="Segments">
      <Hold start={false}>
        {(isSecond, onChange) => (
          <SegmentedControl style={{ minHeight: 48 }}>
            <Tab I18nId="helpSupport.faqs" selected={!isSecond} onPress={() => onChange(false)} />
            <Tab I18nId="helpSupport.messages" selected={isSecond} onPress={() => onChange(true)} />
          </SegmentedControl>
        )}
      </Hold>
    </Show>
    <Show name="Checkboxes" style={{ gap: 16 }}>
      <Hold start={false}>
        {(selected, onChange) => (
          <LMCheckbox selected={selected} onPress={() => onChange(!selected)}>
            <LMText>Short</LMText>
          </LMCheckbox>
        )}
      </Hold>
      <LMCheckbox selected>
        <LMText>{LONG}</LMText>
      </LMCheckbox>
    </Show>
  </View>
);
