/** Lower-cased before it is cut into words, so that a camel-case name stays one word. */
export const toTitleCase = (text: string): string =>
  (text.toLowerCase().match(/\p{L}+|\p{N}+/gu) ?? [])
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');
