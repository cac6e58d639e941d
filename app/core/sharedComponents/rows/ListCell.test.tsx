import { render } from '@testing-library/react-native';
import { FlatList, Text } from 'react-native';

import { ListCell } from './ListCell';

it('draws only the rows of changed items again', () => {
  const drawn: string[] = [];
  const Row = ({ text }: { text: string }) => {
    drawn.push(text);
    return <Text>{text}</Text>;
  };
  const listOf = (items: { text: string }[]) => (
    <FlatList
      data={items}
      renderItem={({ item }) => <Row {...item} />}
      CellRendererComponent={ListCell}
    />
  );
  const kept = { text: 'kept' };
  const { rerender } = render(listOf([kept, { text: 'old' }]));
  rerender(listOf([kept, { text: 'new' }]));
  expect(drawn).toEqual(['kept', 'old', 'new']);
});
