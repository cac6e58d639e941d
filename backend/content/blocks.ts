/*
 * Builds the blocks that pages and feed sections consist of: plain records of a component's name,
 * its options and its margins. editorFor closes over one audience's host and locale, so the
 * helpers it returns give wording, addresses and links that agree with each other. Blocks hold
 * data alone, and whoever reads component.name decides how they look.
 */
import { pictureOf, type PictureShape, productPageOf, storePageOf } from '../links';
import type { Audience } from '../records/directory';
import { findStore } from '../shop/stores';
import { inLanguage, type Wording } from '../shop/wording';

type Margins = Partial<Record<`margin${'Top' | 'Right' | 'Bottom' | 'Left'}`, number>>;

export interface Block {
  component: { name: string; options: Record<string, unknown> };
  styles?: Margins;
}

export const block = (name: string, options = {}, styles?: Margins): Block => ({
  component: { name, options },
  styles,
});

export const inset = (marginTop: number, side = 16): Margins => ({
  marginTop,
  marginLeft: side,
  marginRight: side,
});

/**
 * The countdown works in whole UTC days. At 10:00 on day 5 the division rounds down to 5, so it
 * ends as day 7 begins, 38 hours later.
 */
const DAY = 24 * 60 * 60 * 1000;

/** What an editor has at hand while writing for one locale. */
export const editorFor = ({ host, locale }: Audience) => {
  // Wordings go by position: English, French, Italian, Spanish.
  const say = (...wording: Wording) => inLanguage(wording, locale);
  // The pattern is tied to the end of the locale, so the region decides: en-GB goes to varnel,
  // en-US to lumora.
  const site = `https://${/-(GB|FR|IT|ES)$/.test(locale) ? 'varnel' : 'lumora'}.example/${locale}`;
  const lettered = (name: string) => `${host}/content/assets/banners/${name}.svg?locale=${locale}`;
  const toPage = (slug: string) => ({
    linkType: 'generic',
    linkUrl: `${site}/builderPage/${slug}`,
  });
  return {
    host,
    site,
    say,
    lettered,
    toPage,
    postPage: (subject: string) => `${host}/content/posts/${locale}/${subject}`,
    picture: (subject: string | number, shape: PictureShape) => pictureOf(subject, shape, host),
    // The id must be that of a known store, since the result of the lookup is passed on unchecked.
    toStore: (id: number) => ({
      linkType: 'store',
      linkObjectId: String(id),
      linkUrl: storePageOf(findStore(id)!, host, locale),
    }),
    toProduct: (id: string) => ({
      linkType: 'product',
      linkObjectId: id,
      linkUrl: productPageOf({ id }, host, locale),
    }),
    /** A heading and a line under it. */
    passage: (heading: string, line: string, marginTop = 24) =>
      block('Text', { content: `<h3><b>${heading}</b></h3><h5>${line}</h5>` }, inset(marginTop, 8)),
    /** Ends at the midnight after next, so that it always counts. */
    countdown: (link: object, styles?: Margins) =>
      block(
        'Countdown Banner',
        {
          ...link,
          image: lettered('offers'),
          endTime: (Math.floor(Date.now() / DAY) + 2) * DAY,
          postCountdownImage: lettered('over'),
          postCountdownlinkType: 'generic',
          postCountdownLinkUrl: toPage('cosy-home').linkUrl,
          borderRadius: 16,
        },
        styles,
      ),
  };
};

export type Editor = ReturnType<typeof editorFor>;

export interface Entry {
  title?: string;
  name: string;
  blocks: Block[];
}
