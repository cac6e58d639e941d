import { NavigationService } from '#/core/navigation/NavigationService';

/** The wishlist or one of its sheets. A slow answer must not take the consumer from anywhere else. */
export const isListOnShow = (listId: string) =>
  Object(NavigationService.currentRoute()?.params).listId === listId;
