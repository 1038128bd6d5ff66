export type { TableRowProps } from './TableRow';
export { TableRow } from './TableRow';
export { TableRowLabel } from './TableRowLabel';
