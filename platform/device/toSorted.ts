if (!('toSorted' in Array.prototype)) {
  // oxlint-disable-next-line no-extend-native -- the phones' engine lacks it
  Object.defineProperty(Array.prototype, 'toSorted', {
    configurable: true,
    writable: true,
    value<Item>(this: Item[], compare?: (one: Item, other: Item) => number) {
      const copy = [...this];
      copy.sort(compare);
      return copy;
    },
  });
}
