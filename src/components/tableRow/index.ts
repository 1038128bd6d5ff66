export { TableRow } from './TableRow';
export { TableRowLabel } from './TableRowLabel';
