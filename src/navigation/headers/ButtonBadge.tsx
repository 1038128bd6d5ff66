import { Icon, type IconKey } from '@/components/icon';
import { verticalScale } from '@/components/theme';
import { View } from '@/components/view';

const DIAMETER = verticalScale(14);

interface Props {
  badgeIcon?: IconKey;
  isRight?: boolean;
}

/** The dot on the corner of a header button. */
export function ButtonBadge({ badgeIcon, isRight }: Props) {
  return (
    <View.Column
      alignItems="center"
      justifyContent="center"
      backgroundColor="$colors-baseTerracotta"
      style={{
        position: 'absolute',
        width: DIAMETER,
        height: DIAMETER,
        borderRadius: DIAMETER / 2,
        top: -DIAMETER / 2.5,
        ...(isRight ? { right: -DIAMETER / 2.5 } : { left: -DIAMETER / 4 }),
      }}
    >
      {badgeIcon && <Icon icon={badgeIcon} size={10} tintColor="$colors-baseWhite" />}
    </View.Column>
  );
}
