/*
 * Wraps a form's content in a keyboard-aware scroll view and links it to the form's header. Header
 * options travel up through the form's actions, and scroll and layout handlers come back down the
 * same way for the scroll view and the title area. The content is centred and limited in width,
 * and the search filters get a scroll view that also tracks the visible area.
 */
import { memo, type ReactNode, type Ref, useLayoutEffect, useMemo } from 'react';
import {
  type ScrollView as PlatformScrollView,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useInsets, useInsetsPadding } from '@/components/hooks';
import { ScrollView, type ScrollViewProps, ViewportScrollView } from '@/components/scroll';
import { useColumn } from '@/components/scroll/column';
import { Text } from '@/components/text';
import { designStandards, standardsParser, verticalScale } from '@/components/theme';
import { View } from '@/components/view';
import type { HeaderOptions } from '@/navigation/headers/types';
import { isAndroid } from '@/utils/platform';
import type { LayoutHandler, ScrollHandler } from './types';
import { useFormActions } from './useForm';

/**
 * The title handler comes before the sub-header one here, the reverse of what useFormHeader
 * returns. Both have the same type, so the compiler does not notice a swap.
 */
type TitleHandlers = [
  onScroll: ScrollHandler,
  onTitleLayout: LayoutHandler,
  onSubHeaderLayout: LayoutHandler,
];

export interface FormContainerProps
  extends Pick<ScrollViewProps, 'style' | 'topInset' | 'bottomInset' | 'testID'> {
  children?: ReactNode;
  /** A big title at the top of the content. */
  title?: string;
  /** Draws the title area itself. */
  renderTitle?(handlers: TitleHandlers): ReactNode;
  headerTitle?: string;
  additionalHeaderProps?: HeaderOptions;
  scrollViewRef?: Ref<PlatformScrollView>;
  /** Takes the place of the form header's own scroll handler. */
  onScrollForSubForms?: ScrollHandler;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** As wide as the screen, without gutters. */
  regularWidth?: boolean;
  /** The search filters hold sponsor spots, which follow what can be seen. */
  fromScreen?: 'searchFilters';
}

/**
 * Layout effects hand the options over before the screen is painted. The title goes first and the
 * additional options second when both are new.
 */
function useHeaderOptions(title?: string, additionalHeaderProps?: HeaderOptions) {
  const { setHeaderOptions } = useFormActions();
  useLayoutEffect(() => {
    if (title) setHeaderOptions?.({ title });
  }, [title, setHeaderOptions]);
  // Compared by identity: an object written inline is handed over again on every draw of the
  // container.
  useLayoutEffect(() => {
    if (additionalHeaderProps) setHeaderOptions?.(additionalHeaderProps);
  }, [additionalHeaderProps, setHeaderOptions]);
}

/**
 * Outside Android, a header of 44 with insets of 47 at the top and 34 at the bottom gives a
 * bufferTop of 78 and a bufferBottom of -13, so a negative value is possible.
 */
function useViewportConfig() {
  const { top, bottom, header } = useInsets();
  const { bottom: paddedBottom } = useInsetsPadding();
  return useMemo(
    () =>
      isAndroid
        ? { bufferTop: header, bufferBottom: paddedBottom }
        : { bufferTop: header + bottom, bufferBottom: bottom - top },
    [top, bottom, header, paddedBottom],
  );
}

function TitleArea({ title, renderTitle }: Pick<FormContainerProps, 'title' | 'renderTitle'>) {
  const { onScroll, onTitleLayout, onSubHeaderLayout } = useFormActions();
  // A custom title is drawn only when all three handlers exist. With a disabled header or the
  // animated modal some can be absent, and the plain title is used if there is one.
  if (renderTitle && onScroll && onTitleLayout && onSubHeaderLayout)
    return renderTitle([onScroll, onTitleLayout, onSubHeaderLayout]);
  if (!title) return null;
  return (
    <View.Column paddingTop="mediumLarge" onLayout={onTitleLayout}>
      <Text.SubHeader textAlign="left" paddingBottom="mediumLarge">
        {title}
      </Text.SubHeader>
    </View.Column>
  );
}

/** The scrolling body of a form. */
export const FormContainer = memo(function FormContainer({
  children,
  title,
  renderTitle,
  headerTitle,
  additionalHeaderProps,
  scrollViewRef,
  onScrollForSubForms,
  contentContainerStyle,
  style,
  topInset,
  bottomInset,
  testID,
  regularWidth,
  fromScreen,
}: FormContainerProps) {
  const { onScroll } = useFormActions();
  const { width: columnWidth } = useColumn();
  const viewportConfig = useViewportConfig();
  useHeaderOptions(headerTitle, additionalHeaderProps);

  // One gutter is taken off on each side; the style's maxWidth still caps the result on wide
  // screens.
  const width = regularWidth ? columnWidth : columnWidth - 2 * standardsParser('mediumLarge');
  // The caller's style comes last and can override the width.
  const contentStyle: StyleProp<ViewStyle> = [styles.content, { width }, contentContainerStyle];
  // Flattened because the caller may pass nested arrays; undefined when no bottom padding is set.
  const { paddingBottom } = StyleSheet.flatten(contentStyle);
  const scrollProps: ScrollViewProps = {
    isAnimated: true,
    isKeyboardAvoiding: true,
    bottomOffset: verticalScale(10),
    disableScrollOnKeyboardHide: true,
    keyboardShouldPersistTaps: 'handled',
    scrollViewRef,
    onScroll: onScrollForSubForms ?? onScroll,
    testID,
    contentContainerStyle: contentStyle,
    topInset,
    bottomInset,
    style,
  };
  // Android gets the bottom padding on this inner column too; elsewhere the style is false, which
  // React Native ignores.
  const content = (
    <View.Column style={isAndroid && { paddingBottom }}>
      <TitleArea title={title} renderTitle={renderTitle} />
      {children}
    </View.Column>
  );
  return fromScreen === 'searchFilters' ? (
    <ViewportScrollView {...scrollProps} viewportConfig={viewportConfig}>
      {content}
    </ViewportScrollView>
  ) : (
    <ScrollView {...scrollProps}>{content}</ScrollView>
  );
});

const styles = StyleSheet.create({
  content: { maxWidth: designStandards.tabletConstraint, alignSelf: 'center' },
});
