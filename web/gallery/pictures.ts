const draw = (color: string, shape: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40" width="400" height="400"><path fill="${color}" d="${shape}"/></svg>`,
  )}`;

/** Pictures as they would come from the back-end. */
export const LOGO = draw('#C22E3C', 'M4 4h14v14H4zM22 22h14v14H22zM22 4h14v14H22z');
export const PHOTO = draw('#E9A23B', 'M0 0h40v40H0z');
export const BROKEN = 'http://localhost:1/none.png';
