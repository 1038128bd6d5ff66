import { Text, type TextProps } from '@/components';

/** Pictures and buttons need the room that larger letters would take. */
const fixed = { allowFontScaling: false };

export const StepHeading = (props: TextProps) => (
  <Text.SubHeader accessibilityRole="header" marginBottom="base" {...fixed} {...props} />
);

export const StepBody = (props: TextProps) => <Text.Body textAlign="center" {...fixed} {...props} />;

interface BadgeLineProps extends TextProps {
  children: string;
  badge: string;
}

/** A sentence that ends with what there is to earn. */
export const BadgeLine = ({ children, badge, ...props }: BadgeLineProps) => (
  <StepBody {...props}>
    {`${children}\u00a0`}
    <Text.BodySemiBold {...fixed} {...props}>
      {badge}
    </Text.BodySemiBold>
  </StepBody>
);
