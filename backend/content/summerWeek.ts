/*
 * Composes the summer page from top to bottom as one list of blocks. Links, pictures and wording
 * come from the editor, so the same list serves each locale. Several blocks lean on other modules
 * by name: collections and categories by slug, lettered banners by their key, posts and hosted
 * videos by an address whose end picks the picture or the store. A changed slug, key or id here
 * must therefore match what those modules know.
 */
import { videoUrlOf } from '../ads/video';
import { block, type Editor, type Entry, inset } from './blocks';

/** The page with every kind of block. */
export const summerWeek = (editor: Editor): Entry => {
  // Taking the helpers out of the editor is fine because they are closures over host and locale
  // and don't use 'this'. Others, such as countdown and toProduct, are called on the editor below
  // and work the same way.
  const { say, picture, passage, toStore, host } = editor;
  // One text in two places: the page's title and the small line above the first banner's heading.
  // The stories carousel reads it as well, from the returned entry, so a change here shows in the
  // feed too.
  const title = say('Summer week', 'La semaine d’été', 'Settimana d’estate', 'Semana de verano');
  // The Button block has its address under url, where banners have linkUrl. The address is
  // therefore split off and renamed, and swim keeps linkType and linkObjectId, here 'store' and
  // '20024'. Spreading the whole link instead would leave a second address in the button's
  // options.
  const { linkUrl: swimUrl, ...swim } = toStore(20_024);
  // Makes one banner for the carousel. The subject picks the picture and the link is separate, so
  // the two must be kept in step by hand: the second pick names 'product-20003-1' twice. The link
  // is spread last and adds its three fields beside the texts.
  const pick = (subject: string | number, subHeading: string, heading: string, link: object) => ({
    image: picture(subject, 'square'),
    borderRadius: 16,
    subHeading,
    heading,
    ...link,
  });
  // The order counts beyond looks. drawWebVersion cuts the page after its last Product Collection,
  // which is at index 4 here, so the site gets the first five blocks and draws the banner, the
  // passage and the shelf among them. Another Product Collection further down would bring the
  // texts in between to the site as well. The hosted videos' addresses must end in a store's
  // five-digit id, as in 'store-20009', because the player and the description take the last five
  // characters.
  const blocks = [
    block(
      'Banner',
      {
        image: picture('summer-edit', 'portrait'),
        aspectRatio: 1.33,
        subHeading: title,
        heading: say('Hello, sunshine', 'Place au soleil', 'Arriva il sole', 'Llega el sol'),
        ...toStore(20_024),
      },
      inset(8),
    ),
    passage(
      say(
        'Seven days of sunshine',
        'Sept jours de soleil',
        'Sette giorni di sole',
        'Siete días de sol',
      ),
      say(
        'Swimwear, linen and everything for the beach bag, from the stores that we love. Buy now and pay over time.',
        'Maillots, lin et tout pour le sac de plage, dans nos magasins préférés. Achetez maintenant, payez en plusieurs fois.',
        'Costumi, lino e tutto per la borsa da spiaggia, dai negozi che amiamo. Acquista ora e paga in 3 rate.',
        'Bañadores, lino y todo para la bolsa de playa, de nuestras tiendas favoritas. Compra ahora y paga a plazos.',
      ),
      12,
    ),
    block(
      'Button',
      {
        ...swim,
        url: swimUrl,
        type: 'primary-dark',
        text: say('Shop swimwear', 'Voir les maillots', 'Scopri i costumi', 'Ver bañadores'),
      },
      inset(16),
    ),
    editor.countdown(toStore(20_001), { marginTop: 32 }),
    block('Product Collection', { collectionSlug: 'summer-edit' }, { marginTop: 32 }),
    block(
      'Banner Carousel',
      {
        title: say('Our picks', 'Nos coups de cœur', 'Scelti da noi', 'Nuestra selección'),
        aspectRatio: 0.95,
        isAutoScroll: true,
        animationDuration: 5,
        banners: [
          pick(
            20_001,
            'Fern & Thread',
            say('Light layers', 'Léger, léger', 'Capi leggeri', 'Prendas ligeras'),
            toStore(20_001),
          ),
          pick(
            'product-20003-1',
            'Stride Yard',
            say('Made for strolling', 'Pour flâner', 'Per passeggiare', 'Para pasear'),
            editor.toProduct('product-20003-1'),
          ),
          pick(
            20_009,
            'Trail & Tarn',
            say('Sleep outside', 'À la belle étoile', 'Sotto le stelle', 'Bajo las estrellas'),
            toStore(20_009),
          ),
        ],
      },
      { marginTop: 24 },
    ),
    passage(
      say('A day by the sea', 'Un jour à la mer', 'Un giorno al mare', 'Un día junto al mar'),
      say(
        'Nothing to do, and all day to do it.',
        'Rien à faire, et toute la journée pour ça.',
        'Niente da fare, e tutto il giorno per farlo.',
        'Nada que hacer, y todo el día para ello.',
      ),
    ),
    block(
      'Video block',
      {
        video: videoUrlOf(host),
        autoPlay: true,
        muted: true,
        loop: true,
        fit: 'cover',
        aspectRatio: 0.58,
      },
      { marginTop: 16 },
    ),
    block('Category Stores Carousel', { categorySlug: 'women' }, { marginTop: 32 }),
    passage(
      say('Seen on you', 'Vu sur vous', 'Visto su di voi', 'Visto en vosotros'),
      say(
        'Looks and tips from our community.',
        'Les looks et astuces de notre communauté.',
        'Look e consigli dalla nostra community.',
        'Looks y trucos de nuestra comunidad.',
      ),
      8,
    ),
    block('Instagram Post', { url: `${editor.postPage('weekend-away')}?shared=1` }, inset(12, 12)),
    block(
      'TikTok video block',
      { url: 'https://www.tiktok.com/@tidewater.swim/video/1000000000000020024' },
      { marginTop: 16 },
    ),
    passage(
      say('Pack like a pro', 'La valise parfaite', 'La valigia perfetta', 'La maleta perfecta'),
      say(
        'One bag, one weekend, nothing forgotten.',
        'Un sac, un week-end, aucun oubli.',
        'Una borsa, un weekend, niente di dimenticato.',
        'Una bolsa, un fin de semana y ningún olvido.',
      ),
    ),
    block(
      'Youtube video block',
      { url: 'https://www.youtube.com/watch?v=store-20009' },
      { marginTop: 16 },
    ),
    block('Recommended Stores Carousel', {}, { marginTop: 32 }),
    block(
      'Ad',
      { image: editor.lettered('home'), ...editor.toPage('cosy-home') },
      { marginTop: 16 },
    ),
    passage(
      say('Win a weekend away', 'Gagnez un week-end', 'Vinci un weekend', 'Gana una escapada'),
      say(
        'Two nights by the sea, for two. One tap and you’re in.',
        'Deux nuits au bord de la mer, pour deux. Un geste suffit.',
        'Due notti al mare, per due. Basta un tocco.',
        'Dos noches junto al mar, para dos. Basta un toque.',
      ),
    ),
    block(
      'Sweepstakes',
      {
        sweepstakesId: '7',
        text: say('Enter sweepstakes', 'Participer', 'Partecipa', 'Participar'),
      },
      inset(0),
    ),
    block(
      'Text Block',
      {
        content: `<p><small>${say(
          'No purchase necessary. One entry per person.',
          'Sans obligation d’achat. Une participation par personne.',
          'Nessun obbligo di acquisto. Una partecipazione a persona.',
          'Sin obligación de compra. Una participación por persona.',
        )} <a href="${host}/sites/lumora/official-rules">${say('Rules', 'Règlement', 'Regolamento', 'Bases')}</a></small></p><p></p>`,
      },
      inset(0, 8),
    ),
  ];
  // The name is the same for all locales, while the title follows the editor's.
  return { title, name: 'Summer week', blocks };
};
