import type { OpenRoute } from '#/core/navigation/presence';

/** The wishlist or one of its sheets. */
export const ofList =
  (listId: string) =>
  ({ params }: OpenRoute) =>
    Object(params).listId === listId;
