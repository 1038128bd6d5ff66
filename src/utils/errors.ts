/** The app's general failure, with a message of its own. */
export class QuarvelError extends Error {
  override name = 'QuarvelError';

  // A plain Error is saved as {}; one kept in the store must still say what went wrong after a restart.
  toJSON() {
    return { name: this.name, message: this.message };
  }
}

export class AssertionError extends Error {
  override name = 'AssertionError';
}
