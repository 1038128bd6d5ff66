import { Text } from '@/components';

/** Stands where another user has nothing. */
export const NothingYet = ({ children }: { children: string }) => (
  <Text.BodySmall textAlign="left" fontColor="$colors-baseGray">
    {children}
  </Text.BodySmall>
);
