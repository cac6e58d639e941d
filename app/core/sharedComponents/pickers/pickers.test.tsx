import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text, TextInput } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { METRICS } from '#/test/metrics';
import { isItemSelected } from './isItemSelected';
import { LMPicker } from './LMPicker';
import { LMPickerNew } from './LMPickerNew';

const ITEMS = [{ label: 'Visa' }, { label: 'Cash' }];

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const settle = () => act(() => jest.advanceTimersByTime(1000));

test.each([
  ['a key, where labels repeat', { key: 2, label: 'Visa' }, { key: 1, label: 'Visa' }, false],
  ['a key, whatever the labels', { key: 1, label: 'Visa' }, { key: 1, label: 'Old' }, true],
  ['the label, as 0 is no key', { key: 0, label: 'Visa' }, { key: 9, label: 'Visa' }, true],
  ['nothing', { label: 'Visa' }, undefined, false],
])('matches by %s', (_, item, selected, result) => {
  expect(isItemSelected(item, selected)).toBe(result);
});

describe.each([
  ['LMPicker', LMPicker, ['focus', 'blur', 'Cash 1']],
  ['LMPickerNew', LMPickerNew, ['focus', 'Cash 1', 'blur']],
])('%s', (_, Picker, order) => {
  const draw = (items: typeof ITEMS) => {
    const calls: string[] = [];
    render(
      <SafeAreaProvider initialMetrics={METRICS}>
        <Picker
          items={items}
          onItemSelected={(item, index) => calls.push(`${item.label} ${index}`)}
          onFocus={() => calls.push('focus')}
          onBlur={() => calls.push('blur')}
          renderInput={() => <Text>Pay with</Text>}
        />
      </SafeAreaProvider>,
    );
    fireEvent.press(screen.getByText('Pay with'));
    return calls;
  };

  it('chooses once, however often a row is pressed', () => {
    const calls = draw(ITEMS);
    const row = screen.getByText('Cash');
    fireEvent.press(row);
    fireEvent.press(row);
    settle();
    expect(calls).toEqual(order);
    expect(screen.queryByText('Cash')).toBeNull();
  });

  it("ends above the phone's own buttons", () => {
    draw(ITEMS);
    const { contentContainerStyle } = screen.UNSAFE_getByType(ScrollView).props;
    expect(contentContainerStyle).toEqual({ paddingBottom: METRICS.insets.bottom });
  });

  it('closes without a choice', () => {
    const calls = draw(ITEMS);
    fireEvent(screen.getByText('Cash'), 'requestClose');
    settle();
    expect(calls).toEqual(['focus', 'blur']);
  });

  it('opens no list of one item', () => {
    expect(draw(ITEMS.slice(0, 1))).toEqual([]);
  });

  it("says its name and the choice itself: screen readers don't hear the text of a field inside", () => {
    render(
      <Picker
        name="Pay with"
        items={ITEMS}
        selectedItem={ITEMS[1]}
        onItemSelected={() => {}}
        renderInput={() => <TextInput accessibilityLabel="Pay with" editable={false} />}
      />,
    );
    const button = screen.getByRole('button', { name: 'Pay with' });
    expect(button).toHaveAccessibilityValue({ text: 'Cash' });
  });
});
