import { StyleSheet, View } from 'react-native';
import { Icon, type IconKey, isQuarvelIcon } from '@/components/icon';
import { moderateScale, ScaledStyleSheet, type SpacingName } from '@/components/theme';
import { AvatarPicture } from '@/screens/profile/avatar/AvatarPicture';
import { selectCurrentUser } from '@/store/models/selectors';
import { useAppSelector } from '@/store/react';
import type { RootState } from '@/store/types';

/** The icon set names the plain glyph of a tab with the ending "Active". */
function getTabIconKey(icon: IconKey, focused: boolean): IconKey {
  if (icon === 'search') return focused ? 'search' : 'searchInactive';
  const plain = `${icon}Active`;
  return !focused && isQuarvelIcon(plain) ? plain : icon;
}

const selectProfileTabAvatar = (state: RootState) => selectCurrentUser(state)?.avatarUrl;

interface Props {
  focused: boolean;
  icon: IconKey;
  showNotification?: boolean;
  size?: SpacingName | number;
}

export function TabBarIcon({ focused, icon, showNotification, size = 'mediumLarge' }: Props) {
  const avatar = useAppSelector(selectProfileTabAvatar);
  return (
    <View>
      {icon === 'profile' && avatar ? (
        <>
          <AvatarPicture size={size} uri={avatar} />
          {focused && <View style={styles.ring} />}
        </>
      ) : (
        <Icon
          icon={getTabIconKey(icon, focused)}
          size={size}
          tintColor={focused ? '$colors-interactionActive' : '$colors-baseBrown'}
          hitSlop={noHitSlop}
        />
      )}
      {showNotification && <View testID="tab_notification" style={styles.dot} />}
    </View>
  );
}

const noHitSlop = { top: 0, bottom: 0, left: 0, right: 0 };
const dotSide = moderateScale(12, 0.3);

const styles = ScaledStyleSheet.create({
  ring: {
    ...StyleSheet.absoluteFill,
    borderRadius: 100,
    borderWidth: '@borderRadiusSmall',
    borderColor: '$colors-interactionActive',
  },
  dot: {
    position: 'absolute',
    top: -3,
    right: -3,
    width: dotSide,
    height: dotSide,
    borderRadius: dotSide / 2,
    backgroundColor: '$colors-accentsGasStationRed',
  },
});
