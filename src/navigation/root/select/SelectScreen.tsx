import { useContext } from 'react';
import { ScreenModeContext, ScrollView } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useAnimatedHeader, useModalHeader } from '@/navigation/headers';
import { returnToAsker } from '@/navigation/returnToOpenRoute';
import { useRouteParams } from '@/navigation/useRouteParams';

/** The options of a select field. Choosing one returns its key to the screen that asked. */
export function SelectScreen() {
  const isScreen = useContext(ScreenModeContext) === 'screen';
  const {
    id = '',
    title,
    fromKey = '',
    options = [],
    keyAccessor = '',
    labelAccessor = '',
  } = useRouteParams<'Select'>();

  const [onScroll] = useAnimatedHeader({ title, leftBack: true, disableHeader: !isScreen });
  useModalHeader({ title, leftBack: true, disableHeader: isScreen });

  const choose = (key: string) => returnToAsker(fromKey, { [id]: key });

  return (
    <ScrollView isAnimated topInset={isScreen ? 'header' : 'none'} bottomInset="bottom" onScroll={onScroll}>
      {options.map((option) => {
        const key = option[keyAccessor] as string;
        return (
          <TableRow key={key} id={key} onPress={choose}>
            <TableRowLabel>{String(option[labelAccessor])}</TableRowLabel>
          </TableRow>
        );
      })}
    </ScrollView>
  );
}
