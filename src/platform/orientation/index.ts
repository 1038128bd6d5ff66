/** A browser window keeps the shape that its user gives it. */
export const orientation = {
  async lockPortrait(): Promise<void> {},
};
