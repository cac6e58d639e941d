import { componentsWithConfig } from '../componentsWithConfig';
import type { ContentBlockRegistration } from '../types';
import * as placeholders from './placeholders';
import { enterEditorPreview } from './preview';

const PLACEHOLDERS: Partial<Record<string, ContentBlockRegistration['component']>> = {
  Banner: placeholders.BannerPlaceholder,
  'Banner Carousel': placeholders.BannerCarouselPlaceholder,
  'Category Stores Carousel': placeholders.CategoryStoresCarouselPlaceholder,
  'Product Collection': placeholders.ProductCollectionPlaceholder,
  'Recommended Stores Carousel': placeholders.RecommendedStoresCarouselPlaceholder,
  Sweepstakes: placeholders.SweepstakesPlaceholder,
};

/** The blocks for the editor's preview, in the order of its menu. The app never calls it. */
export const webComponentsWithConfig = (): ContentBlockRegistration[] => {
  enterEditorPreview();
  const [ad, banner, carousel, button, category, countdown, ...rest] = componentsWithConfig();
  return [ad, carousel, banner, button, countdown, category, ...rest].map(block => ({
    ...block,
    component: PLACEHOLDERS[block.name] ?? block.component,
  }));
};
