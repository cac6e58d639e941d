export const MOBILE_PAGE_MODEL = 'mobile-page';
export const MOBILE_SECTION_MODEL = 'mobile-section';

export const AD_CLICK_EVENT = 'App Native Landing Page - Ad Click';
