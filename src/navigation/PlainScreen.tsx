import { type ReactNode, Suspense } from 'react';
import { useInsetsPadding } from '@/components/hooks';
import { ScaledStyleSheet } from '@/components/theme';
import { View } from '@/components/view';
import { getHeaderItem } from '@/navigation/headers/getHeaderItem';
import { getHeaderText } from '@/navigation/headers/getHeaderText';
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
      <View.Row alignItems="center" justifyContent="center" style={{ minHeight: 48 }}>
        {!hideBack && (
          <View style={styles.back}>
            {getHeaderItem({ icon: 'chevronLeft', onPress: () => navigation.goBack() })}
          </View>
        )}
        {getHeaderText({ text: title })}
      </View.Row>
      <Suspense>{children}</Suspense>
    </View.Column>
  );
}

const styles = ScaledStyleSheet.create({ back: { position: 'absolute', left: '@medium' } });
