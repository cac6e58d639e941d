export type StoredDocument = { id: string } & Record<string, unknown>;

/** Tells the collection's documents now and after each change. Gives the function that ends this. */
export type WatchCollection = (
  name: string,
  onDocuments: (docs: StoredDocument[]) => void,
  onError: (error: Error) => void,
) => () => void;
