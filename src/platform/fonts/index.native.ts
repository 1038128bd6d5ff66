export const installFonts = () => {};
export const loadAllFonts = async () => {};
