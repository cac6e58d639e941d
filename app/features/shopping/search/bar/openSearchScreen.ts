import { NavigationService } from '#/core/navigation/NavigationService';

/** Of the shop, or of the card's search for stores nearby. */
export const openSearchScreen = (context?: string) =>
  context === 'in-store'
    ? NavigationService.navigate('inStoreSearchContainer')
    : NavigationService.navigate('searchContainer');
