export const loadFonts = async () => {};
