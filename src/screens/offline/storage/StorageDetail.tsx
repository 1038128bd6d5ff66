import { Text } from '@/components';

export const StorageDetail = ({ children }: { children: string }) => (
  <Text.BodySmall textAlign="left" numberOfLines={2} fontColor="$colors-baseGray">
    {children}
  </Text.BodySmall>
);
