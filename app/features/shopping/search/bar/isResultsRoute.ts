export const isResultsRoute = (routeName?: string) =>
  routeName === 'productSearchResults' || routeName === 'storeSearchResults';
