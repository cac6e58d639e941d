import { NavigationService } from '#/core/navigation/NavigationService';

/** Of the shop, or of the tab In-Store. */
export const openSearchScreen = (context?: string) =>
  context === 'in-store'
    ? NavigationService.navigate('inStoreSearchContainer')
    : NavigationService.navigate('searchContainer');
