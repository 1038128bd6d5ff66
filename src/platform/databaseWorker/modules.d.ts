declare module 'sql.js/dist/sql-wasm-inline.js' {
  export { default } from 'sql.js';
}

declare namespace NodeJS {
  interface Require {
    /** The address of a module's own bundle for workers. */
    unstable_resolveWorker(path: string): string;
  }
}
