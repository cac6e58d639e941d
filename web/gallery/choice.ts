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

/** Loads the page anew: many sizes are fixed while the code loads. */
export const changeGallery = (changes: Partial<GalleryChoice>) => {
  const { topic, locale, fontScale } = { ...readGalleryChoice(), ...changes };
  const address = new URLSearchParams({ gallery: topic, locale, fontScale: String(fontScale) });
  window.location.search = address.toString();
};
