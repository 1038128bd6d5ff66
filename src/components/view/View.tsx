import type { ComponentProps, ReactNode, Ref } from 'react';
import { View as PlatformView, type ViewProps as PlatformViewProps } from 'react-native';
import { ScaledStyleSheet, type StandardsName, standardsParser } from '../theme';
import { pointerEventsStyles } from './pointerEvents';
import { type LayoutProps, omitLayoutProps, useViewStyle } from './useViewStyle';

export type ViewRef = PlatformView;

export interface BaseViewProps extends ComponentProps<typeof PlatformView> {
  setRef?: Ref<ViewRef>;
}

export interface ViewProps extends Omit<PlatformViewProps, 'style'>, LayoutProps {
  setRef?: Ref<ViewRef>;
  children?: ReactNode;
}

export interface DividerProps extends Omit<ViewProps, 'children'> {
  orientation?: 'horizontal' | 'vertical';
  /** Thickness. */
  size?: StandardsName;
}

function BaseView({ setRef, pointerEvents, ...props }: BaseViewProps) {
  const style = pointerEvents ? [props.style, pointerEventsStyles[pointerEvents]] : props.style;
  return <PlatformView {...props} style={style} {...(setRef && { ref: setRef })} />;
}

export function Column(props: ViewProps) {
  const style = useViewStyle(props);
  return <BaseView {...omitLayoutProps(props)} style={[styles.column, style]} />;
}

export function Row(props: ViewProps) {
  const style = useViewStyle(props);
  return <BaseView {...omitLayoutProps(props)} style={[styles.row, style]} />;
}

function Divider({ orientation = 'horizontal', size, ...props }: DividerProps) {
  const style = useViewStyle(props);
  const isHorizontal = orientation === 'horizontal';
  const thickness = size && { [isHorizontal ? 'height' : 'width']: standardsParser(size, isHorizontal) };
  return (
    <BaseView
      {...omitLayoutProps(props)}
      style={[isHorizontal ? styles.dividerHorizontal : styles.dividerVertical, style, thickness]}
    >
      {null}
    </BaseView>
  );
}

/** The grab bar of a sheet. */
function Handle() {
  return <BaseView style={styles.handle} />;
}

const styles = ScaledStyleSheet.create({
  column: { flexDirection: 'column' },
  row: { flexDirection: 'row' },
  dividerHorizontal: { backgroundColor: '$colors-baseTint', height: '@hairline' },
  dividerVertical: { backgroundColor: '$colors-baseTint', width: '@hairline' },
  handle: {
    borderRadius: '@small',
    height: '2@vs',
    width: '@large',
    backgroundColor: '$colors-baseGrayLight',
  },
});

export const View = Object.assign(BaseView, { Column, Row, Divider, Handle });
