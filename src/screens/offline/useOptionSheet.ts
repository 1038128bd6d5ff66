import { useActionSheet } from '@expo/react-native-action-sheet';
import { colorParser, styles as textStyles } from '@/components';

export type SheetOption = [label: string, run: () => unknown];

interface OptionSheet {
  title?: string;
  options: SheetOption[];
  /** The option that takes something away for good. */
  destructiveButtonIndex?: number;
}

const look = {
  textStyle: { ...textStyles.body, color: colorParser('$colors-baseBrown') },
  titleTextStyle: { ...textStyles.bodySmall, color: colorParser('$colors-baseGray') },
};

/** Opens the platform's sheet of options, with "Cancel" below them. */
export function useOptionSheet() {
  const { showActionSheetWithOptions } = useActionSheet();
  return ({ title, options, destructiveButtonIndex }: OptionSheet) =>
    showActionSheetWithOptions(
      {
        title,
        options: [...options.map(([label]) => label), 'Cancel'],
        cancelButtonIndex: options.length,
        destructiveButtonIndex,
        ...look,
      },
      (index) => void (index !== undefined && options[index]?.[1]()),
    );
}
