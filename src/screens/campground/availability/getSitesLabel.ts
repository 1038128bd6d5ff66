/** Without a number the text says only that there are some. */
export const getSitesLabel = (count?: number) =>
  `${count ? `${count} ` : ''}Site${count === 1 ? '' : 's'} Available`;
