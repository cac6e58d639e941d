import { useAppSelector } from '#/core/state/hooks';

/** Null until they have been fetched. */
const useConsumerTags = () => useAppSelector(state => state.consumer.tags.data);

/** "false" until the tags have been fetched. */
export const useConsumerTagValue = (key: string) => {
  const tags = useConsumerTags();
  return tags === null ? 'false' : tags?.find(tag => tag.key === key)?.value;
};
