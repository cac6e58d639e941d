/*
 * Composes the content pages and the feed's banner sections, and lists the pages by path. Builders
 * take an Editor and return a fresh Entry, so one builder serves different hosts and locales. The
 * app's and the web site's lists share two pages, and each has one that the other lacks. Title
 * helpers are shared between a page and the banner that leads to it, which keeps the two headings
 * alike.
 */
import { block, type Editor, type Entry, inset } from './blocks';
import { summerWeek } from './summerWeek';

/**
 * Separate from cosyHome so that stories can have the title without building the page.
 */
const homeTitle = ({ say }: Editor) =>
  say('A warm home', 'Un intérieur douillet', 'Una casa accogliente', 'Un hogar acogedor');

const giftsTitle = ({ say }: Editor) =>
  say('The gift guide', 'Le guide des cadeaux', 'La guida ai regali', 'La guía de regalos');

const cosyHome = (editor: Editor): Entry => {
  const { say } = editor;
  // On the web site the page ends after the Product Collection, as drawWebVersion stops at the
  // last one. The carousel and the button below it don't appear there.
  const blocks = [
    block('Banner', { image: editor.picture('cosy-home', 'square'), borderRadius: 0 }),
    editor.passage(
      say('Stay in tonight', 'Ce soir, on reste là', 'Stasera si resta a casa', 'Hoy toca casa'),
      say(
        'A lamp in the corner, a candle on the table and a chair to sink into: small changes that warm a whole room.',
        'Une lampe dans un coin, une bougie sur la table, un fauteuil où se lover\u00a0: de petits riens qui réchauffent toute une pièce.',
        'Una lampada in un angolo, una candela sul tavolo e una poltrona in cui sprofondare: piccoli tocchi che scaldano una stanza.',
        'Una lámpara en el rincón, una vela en la mesa y un sillón en el que hundirse: pequeños cambios que dan calor a una habitación.',
      ),
      12,
    ),
    block('Product Collection', { collectionSlug: 'cosy-home' }, { marginTop: 24 }),
    block('Category Stores Carousel', { categorySlug: 'home' }, { marginTop: 24 }),
    block(
      'Button',
      {
        url: `${editor.site}/categories/home`,
        type: 'transparent-dark',
        text: say(
          'All for the home',
          'Tout pour la maison',
          'Tutto per la casa',
          'Todo para el hogar',
        ),
      },
      inset(8),
    ),
  ];
  return { title: homeTitle(editor), name: 'Warm home', blocks };
};

/** The service has no entry for it: only the web site has this page. */
const giftGuide = (editor: Editor): Entry => ({
  title: giftsTitle(editor),
  name: 'Gift guide',
  blocks: [
    block('Banner', { image: editor.picture('gifts', 'wide') }),
    editor.passage(
      giftsTitle(editor),
      editor.say(
        'Something for everyone on your list, and a little something for you.',
        'Une idée pour chacun sur votre liste, et un petit quelque chose pour vous.',
        'Un’idea per ogni nome sulla lista, e un pensiero per te.',
        'Una idea para cada nombre de tu lista, y un detalle para ti.',
      ),
    ),
    block('Product Collection', { collectionSlug: 'self-care' }),
  ],
});

/** What a careless or a hostile editor may store. Only its first and last block show anything of use. */
const oddBlocks = (editor: Editor): Entry => {
  // If this ran inside a frame, the outer document's title would turn into 'taken', so a script
  // that got through can be seen.
  const escape = 'parent.document.title = "taken"';
  // block accepts options of any shape, so wrong types and absent options compile. The null needs
  // its cast to pass as a Block. The two plain passages mark where the broken stretch starts and
  // ends.
  const blocks = [
    editor.passage('Odd blocks', 'Those between this line and the next are broken.'),
    null as never,
    block('Confetti'),
    block('Banner', { image: 7, heading: {} }),
    block('Banner Carousel', { banners: 'none' }),
    block('Category Stores Carousel', { categorySlug: 'no-such-category' }),
    block('Product Collection'),
    block('TikTok video block', { url: 'javascript:alert(1)' }),
    block('Youtube video block', { url: ['a list'] }),
    block('Text', {
      content: `<script>${escape}</script><iframe srcdoc='<script>${escape}</script>'></iframe>`,
    }),
    block('Button', { text: 'A script as link', url: `javascript:${escape}` }, inset(8)),
    block(
      'Button',
      {
        text: 'A closed screen as link',
        url: `${editor.site}/inbox?screenName=inAppBrowser&url=https://strayed.example`,
      },
      inset(8),
    ),
    editor.passage('The end', 'The page still stands.'),
  ];
  return { name: 'Odd blocks', blocks };
};

/**
 * The maps hold functions instead of finished entries, because wording and addresses are known
 * only once an editor exists for the request's audience.
 */
type Pages = Map<string, (editor: Editor) => Entry>;

/** By path. */
export const PAGES: Pages = new Map([
  ['/summer-week', summerWeek],
  ['/cosy-home', cosyHome],
  ['/odd-blocks', oddBlocks],
]);

/**
 * The odd page has to stay out of this list: drawWebVersion reads the component of each block
 * while it looks for the last shelf, and would throw on the null.
 */
export const WEB_PAGES: Pages = new Map([
  ['/summer-week', summerWeek],
  ['/cosy-home', cosyHome],
  ['/gift-guide', giftGuide],
]);

const stories = (editor: Editor): Entry => {
  const { say } = editor;
  // toPage takes the slug without the leading slash that the keys of the maps have. It is spread
  // last, so its linkType and linkUrl would win over fields of the same name.
  const story = (slug: string, subject: string, heading: string) => ({
    image: editor.picture(subject, 'square'),
    borderRadius: 16,
    subHeading: say('Read the story', 'Lire l’article', 'Leggi l’articolo', 'Leer el artículo'),
    heading,
    ...editor.toPage(slug),
  });
  // The first title comes from building the whole summer page and dropping its blocks, as that
  // page has no title helper. The assertion holds because summerWeek sets a title in each case.
  const carousel = {
    title: say('Get inspired', 'Inspirez-vous', 'Lasciati ispirare', 'Inspírate'),
    aspectRatio: 0.95,
    banners: [
      story('summer-week', 'summer-edit', summerWeek(editor).title!),
      story('cosy-home', 'cosy-home', homeTitle(editor)),
      story('gift-guide', 'gifts', giftsTitle(editor)),
    ],
  };
  return { name: 'Stories', blocks: [block('Banner Carousel', carousel)] };
};

/**
 * The link leads to the summer page while the countdown runs. What comes after it, picture and
 * link to the cosy home, is set within countdown itself.
 */
const lastHours = (editor: Editor): Entry => ({
  name: 'Last hours',
  blocks: [editor.countdown(editor.toPage('summer-week'), { marginBottom: 8 })],
});

/** In the order in which the feed counts them. */
export const SECTIONS = [stories, lastHours];
