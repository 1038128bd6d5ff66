import { useCallback } from 'react';
import { useBottomSheet, View } from '@/components';
import { OptionsMenuItem } from '../overlays/OptionsMenuItem';
import type { MenuOption } from '../types';

/** A menu in the screen's bottom sheet. */
export function useOptionsMenu(title: string, options: MenuOption[]) {
  const { show: showSheet, dismiss } = useBottomSheet();
  const show = () =>
    showSheet({
      title,
      content: (_height, onLayout) => (
        <View.Column onLayout={onLayout}>
          {options.map((option, index) => (
            <OptionsMenuItem
              key={option.title}
              option={option}
              eventID={`options_${option.title}`}
              isLastItem={index === options.length - 1}
            />
          ))}
        </View.Column>
      ),
    });
  return { show, dismiss: useCallback(() => dismiss(), [dismiss]) };
}
