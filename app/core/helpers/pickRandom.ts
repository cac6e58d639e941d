/** Up to `count` of the items, in random order and none twice. */
export const pickRandom = <Item>(items: readonly Item[], count: number): Item[] => {
  const left = [...items];
  const picked: Item[] = [];
  while (left.length > 0 && picked.length < count) {
    picked.push(...left.splice(Math.floor(Math.random() * left.length), 1));
  }
  return picked;
};
