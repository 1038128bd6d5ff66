import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { cloneElement, type ReactElement, type ReactNode, useRef } from 'react';
import type { View as PlatformView, ScrollView } from 'react-native';
import { useInsetsPadding } from '@/components/hooks';
import { useComponentDimensions } from '@/components/hooks/useComponentDimensions';
import { ScaledStyleSheet, type SpacingName, standardsParser } from '@/components/theme';
import { View } from '@/components/view';
import type { BottomActionProps } from './BottomAction';
import { Form } from './Form';
import { FormBottomAction } from './FormBottomAction';
import type { FormProps } from './FormProps';
import type { FormValues, LayoutHandler } from './types';

export interface BottomSheetFormProps extends FormProps {
  /** Names the events of the sheet's action. */
  id: string;
  /** What the sheet starts from. */
  changeset?: FormValues;
  /** As the bottom sheet gave them to its content. */
  contentHeight: number;
  onContentLayout: LayoutHandler;
  /** Takes the place of the "Done" bar. */
  BottomAction?: ReactElement<BottomActionProps>;
  paddingBottom?: SpacingName;
  children?: ReactNode;
}

/** A form of its own in the bottom sheet; `useBottomSheetForm` hands its result to the form below. */
export function BottomSheetForm({
  id,
  changeset,
  contentHeight,
  onContentLayout,
  BottomAction,
  paddingBottom = 'mediumLarge',
  children,
  ...formProps
}: BottomSheetFormProps) {
  const { bottom } = useInsetsPadding();
  const [action, onActionLayout] = useComponentDimensions();
  const scrollView = useRef<ScrollView>(null);
  const body = useRef<PlatformView>(null);
  const spaceBelow = bottom + action.height + standardsParser(paddingBottom, true);
  return (
    <Form
      initialValues={changeset}
      disableHeader
      scrollViewRef={scrollView}
      containerViewRef={body}
      {...formProps}
    >
      {/* The sheet reaches below the screen: the bar is pinned to the part that shows. */}
      <View style={styles.visible}>
        <BottomSheetScrollView
          ref={scrollView}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={[styles.scroll, { height: contentHeight }]}
          contentContainerStyle={styles.content}
        >
          <View.Column setRef={body} onLayout={onContentLayout}>
            {children}
            {/* No padding: browsers report no new layout when that grows. */}
            <View style={{ height: spaceBelow }} />
          </View.Column>
        </BottomSheetScrollView>
        {BottomAction ? (
          cloneElement(BottomAction, { onLayout: onActionLayout })
        ) : (
          <FormBottomAction text="Done" screenID={id} onLayout={onActionLayout} />
        )}
      </View>
    </Form>
  );
}

const styles = ScaledStyleSheet.create({
  visible: { flex: 1 },
  scroll: { flexShrink: 1 },
  content: { paddingHorizontal: '@mediumLarge' },
});
