import { type ReactNode, Suspense } from 'react';
import { Button } from '@/components/button';
import { useInsetsPadding } from '@/components/hooks';
import { Icon } from '@/components/icon';
import { Text } from '@/components/text';
import { View } from '@/components/view';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';

interface Props {
  title: string;
  /** Tabs have no way back. */
  hideBack?: boolean;
  children?: ReactNode;
}

/** The screen of a route whose own is still to come: its title and a way back. */
export function PlainScreen({ title, hideBack, children }: Props) {
  const navigation = useSafeNavigation();
  const { top } = useInsetsPadding();
  return (
    <View.Column flex={1} backgroundColor="$colors-baseWhite" style={{ paddingTop: top }}>
      <View.Row alignItems="center" marginHorizontal="medium" style={{ minHeight: 48 }}>
        {!hideBack && (
          <Button.Unstyled
            id="plain_screen_back"
            accessibilityLabel="Back"
            onPress={() => navigation.goBack()}
          >
            <Icon icon="chevronLeft" size="medium" />
          </Button.Unstyled>
        )}
        <Text.Title accessibilityRole="header">{title}</Text.Title>
      </View.Row>
      <Suspense>{children}</Suspense>
    </View.Column>
  );
}
