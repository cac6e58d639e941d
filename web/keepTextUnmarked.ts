/** Two fast clicks mark a text, or all of the screen that the first has opened. Two taps mark nothing. */
export const keepTextUnmarked = () => {
  window.addEventListener('mousedown', event => {
    const isInField = event.target instanceof Element && event.target.matches('input, textarea');
    if (event.detail > 1 && !isInField) event.preventDefault();
  });
};
