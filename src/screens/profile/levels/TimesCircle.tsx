import { moderateScale, Text, View } from '@/components';

interface Props {
  /** Times the badge was earned. */
  level: number;
  diameter: number;
}

/** "3x" on the corner of a badge that was earned more than once. */
export function TimesCircle({ level, diameter }: Props) {
  if (level <= 1) return null;
  const Label = diameter > moderateScale(30, 0.3) ? Text.BodyBold : Text.BodyTinyBold;
  return (
    <View.Column
      alignItems="center"
      justifyContent="center"
      backgroundColor="$colors-black"
      style={{
        position: 'absolute',
        right: 0,
        bottom: 0,
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
      }}
    >
      <Label fontColor="$colors-baseWhite" allowFontScaling={false}>{`${level}x`}</Label>
    </View.Column>
  );
}
