/** What the gallery shows: stands in the address, so that a page can be passed on. */
interface GalleryChoice {
  topic: string;
  locale: string;
  fontScale: number;
}

export const readGalleryChoice = (): GalleryChoice => {
  const address = new URLSearchParams(window.location.search);
  return {
    topic: address.get('gallery') || 'basics',
    locale: address.get('locale') ?? 'en-US',
    fontScale: Number(address.get('fontScale') ?? 1),
  };
};

const writeAddress = (changes: Partial<GalleryChoice>) => {
  const { topic, locale, fontScale } = { ...readGalleryChoice(), ...changes };
  return `?${new URLSearchParams({ gallery: topic, locale, fontScale: String(fontScale) })}`;
};

export const rememberTopic = (topic: string) =>
  window.history.replaceState(null, '', writeAddress({ topic }));

/** Loads the page anew: many sizes are fixed while the code loads. */
export const reopenGallery = (changes: Omit<Partial<GalleryChoice>, 'topic'>) => {
  window.location.search = writeAddress(changes);
};
