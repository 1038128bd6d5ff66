import { NavigationContext } from '@react-navigation/native';
import { useContext, useMemo } from 'react';
import type { HeaderOptions } from '@/navigation/headers/types';
import { useAnimatedHeader } from '@/navigation/headers/useAnimatedHeader';
import { useModalHeader } from '@/navigation/headers/useModalHeader';
import type { LayoutHandler, ScrollHandler } from '../types';
import { type FormHeaderType, FormHeaderTypes } from './FormHeaderTypes';
import { useLeavePrompt } from './useLeavePrompt';

const { Default, AnimatedModal, Modal, Trapped, Wizard, AddEdit, None, Basic } = FormHeaderTypes;

const defaultProps: Record<FormHeaderType, HeaderOptions> = {
  [Default]: { leftBack: true },
  [AnimatedModal]: { rightClose: true },
  [Modal]: { rightClose: true },
  [Trapped]: {},
  [Wizard]: { leftBack: true },
  [AddEdit]: { rightClose: true, hideShadow: true },
  [None]: { leftBack: true },
  [Basic]: { leftBack: true },
};

type HeaderListeners = readonly [
  onScroll?: ScrollHandler,
  onSubHeaderLayout?: LayoutHandler,
  onTitleLayout?: LayoutHandler,
];

const screenHeaders = { useAnimatedHeader, useModalHeader };
const noListeners: HeaderListeners = [];
const noScreenHeaders = { useAnimatedHeader: () => noListeners, useModalHeader: () => undefined };

const untouched = { disableHeader: true };

export interface FormHeaderInput {
  type?: FormHeaderType;
  headerProps?: HeaderOptions;
  hasChanged?: boolean;
  onExit?(): void;
  /** Leaves the screen's header as it is. */
  disabled?: boolean;
}

/**
 * Sets the screen's header by the kind of form. Answers the listeners of the animated header, in the
 * order in which that header gives them; nothing for the modal header.
 */
export function useFormHeader({
  type = Default,
  headerProps,
  hasChanged = false,
  onExit,
  disabled = false,
}: FormHeaderInput): HeaderListeners | undefined {
  const askToLeave = useLeavePrompt(onExit);
  const options = useMemo(
    () => ({
      ...(defaultProps[type] ?? defaultProps[Default]),
      ...(type === Wizard && hasChanged && { rightIcon: { icon: 'close' as const, onPress: askToLeave } }),
      ...headerProps,
      disableHeader: disabled,
      type: type === AddEdit || type === None ? type : undefined,
    }),
    [type, hasChanged, headerProps, askToLeave, disabled],
  );
  const isModal = type === Modal;
  // A form in a sheet of the whole app stands outside every screen; that never changes while it is shown.
  const headers: typeof screenHeaders | typeof noScreenHeaders = useContext(NavigationContext)
    ? screenHeaders
    : noScreenHeaders;
  const listeners: HeaderListeners = headers.useAnimatedHeader(isModal ? untouched : options);
  headers.useModalHeader(isModal ? options : untouched);
  return isModal ? undefined : listeners;
}
