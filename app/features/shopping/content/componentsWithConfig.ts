import * as ad from './blocks/Ad';
import * as banner from './blocks/Banner';
import * as bannerCarousel from './blocks/BannerCarousel';
import * as button from './blocks/Button';
import * as categoryStores from './blocks/CategoryStoresCarousel';
import * as countdownBanner from './blocks/CountdownBanner';
import * as instagramPost from './blocks/embeds/InstagramPost';
import * as tikTokVideo from './blocks/embeds/TikTokVideo';
import * as video from './blocks/embeds/Video';
import * as youtubeVideo from './blocks/embeds/YoutubeVideoPlayerBuilder';
import * as productCollection from './blocks/ProductCollection';
import * as recommendedStores from './blocks/RecommendedStoresCarousel';
import * as sweepstakes from './blocks/Sweepstakes';
import * as text from './blocks/Text';
import * as textBlock from './blocks/TextBlock';
import type { ContentBlockRegistration } from './types';

/** The blocks of which editors compose pages and sections. */
export const componentsWithConfig = (): ContentBlockRegistration[] => [
  { ...ad.generateConfig(), component: ad.Ad },
  { ...banner.generateConfig(), component: banner.Banner },
  { ...bannerCarousel.generateConfig(), component: bannerCarousel.BannerCarousel },
  { ...button.generateConfig(), component: button.Button },
  { ...categoryStores.generateConfig(), component: categoryStores.CategoryStoresCarousel },
  { ...countdownBanner.generateConfig(), component: countdownBanner.CountdownBanner },
  { ...instagramPost.generateConfig(), component: instagramPost.InstagramPost },
  { ...productCollection.generateConfig(), component: productCollection.ProductCollection },
  { ...recommendedStores.generateConfig(), component: recommendedStores.RecommendedStoresCarousel },
  { ...sweepstakes.generateConfig(), component: sweepstakes.Sweepstakes },
  { ...text.generateConfig(), component: text.Text },
  { ...textBlock.generateConfig(), component: textBlock.Text },
  { ...tikTokVideo.generateConfig(), component: tikTokVideo.TikTokVideo },
  { ...video.generateConfig(), component: video.Video },
  { ...youtubeVideo.generateConfig(), component: youtubeVideo.YoutubeVideoPlayerBuilder },
];
