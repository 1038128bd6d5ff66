import { NavigationRouteContext } from '@react-navigation/native';
import { type ReactNode, type RefObject, useContext } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { View } from '@/components/view';
import { getGroupStyle } from './formGroupStyles';

interface GroupColumnProps {
  nodeId?: string;
  formId?: string;
  isHighlighted: boolean;
  memberNames: string[];
  scrollRef?: RefObject<ScrollView | null>;
  children: ReactNode;
}

/** The column of a group: as wide as the screen, also inside the padding of another group. */
export function GroupColumn({
  nodeId,
  formId,
  isHighlighted,
  memberNames,
  scrollRef,
  children,
}: GroupColumnProps) {
  const { width } = useSafeAreaFrame();
  // Groups in a sheet may stand outside every screen.
  const params = useContext(NavigationRouteContext)?.params as { scrollTo?: string } | undefined;
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (params?.scrollTo && memberNames.includes(params.scrollTo))
      scrollRef?.current?.scrollTo({ x: 0, y: nativeEvent.layout.y });
  };
  return (
    <View.Column
      alignSelf="center"
      paddingHorizontal="mediumLarge"
      backgroundColor={isHighlighted ? '$colors-baseNeutral' : '$colors-baseWhite'}
      onLayout={onLayout}
      style={[{ width }, getGroupStyle(nodeId, formId)]}
    >
      {children}
    </View.Column>
  );
}
