export const getElapsedTime = (start?: number) => (start ? Date.now() - start : undefined);
