/** The shipped page catalogue: page id to page. No page ships yet. */
export const marketingPages: Record<string, object> = {};
