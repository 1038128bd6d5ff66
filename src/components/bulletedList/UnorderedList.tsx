import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, type ReactNode, useMemo } from 'react';
import { type ColorToken, gradients, ScaledStyleSheet, type SpacingName } from '../theme';
import { View, type ViewProps } from '../view';

export interface UnorderedListProps {
  listItems: ReactNode[];
  /** Draws one item, given as its content. */
  ListItemComponent: ComponentType<{ children?: ReactNode }>;
  bulletDimension?: number;
  bulletColor?: ColorToken;
  /** Fills the bullet with the membership's gradient. */
  bulletGradient?: boolean;
  bulletTopMargin?: number;
  bulletSpacing?: { left?: SpacingName; right?: SpacingName };
  containerProps?: ViewProps;
}

export function UnorderedList({
  listItems,
  ListItemComponent,
  bulletDimension = 4,
  bulletColor = '$colors-baseBrown',
  bulletGradient = false,
  bulletTopMargin = 10,
  bulletSpacing,
  containerProps,
}: UnorderedListProps) {
  const { left, right } = bulletSpacing ?? {};
  const bulletStyle = useMemo(() => {
    const fallback = left || right ? 'none' : 'base';
    return ScaledStyleSheet.create({
      bullet: {
        width: bulletDimension,
        height: bulletDimension,
        borderRadius: bulletDimension / 2,
        backgroundColor: bulletColor,
        marginLeft: `@${left ?? fallback}`,
        marginRight: `@${right ?? fallback}`,
        marginTop: bulletTopMargin,
        flexWrap: 'wrap',
      },
    }).bullet;
  }, [bulletDimension, bulletColor, left, right, bulletTopMargin]);

  return (
    <View.Column {...containerProps}>
      {listItems.map((item, index) => (
        <View.Row key={index} alignItems="flex-start" style={{ flexGrow: 1 }}>
          {bulletGradient ? (
            <LinearGradient {...gradients.orvo} style={bulletStyle} />
          ) : (
            <View style={bulletStyle} />
          )}
          <View.Column flex>
            <ListItemComponent>{item}</ListItemComponent>
          </View.Column>
        </View.Row>
      ))}
    </View.Column>
  );
}
