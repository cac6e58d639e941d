/** The navigator draws a heading also for a header without a title, and a screen reader would stop at it. */
export const hideEmptyHeadings = () => {
  const sheet = document.createElement('style');
  sheet.textContent = '[role="heading"]:empty { visibility: hidden; }';
  document.head.append(sheet);
};
