import { Text, type TextProps } from '../text';

export const TableRowLabel = (props: TextProps) => <Text.Body textAlign="left" {...props} />;
