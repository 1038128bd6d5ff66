/** "Ann B." gives "Ann": public names end in an initial. */
export const getFirstNameFromName = (name?: string | null) => (name ?? '').replace(/\s[a-z]\./i, '').trim();
