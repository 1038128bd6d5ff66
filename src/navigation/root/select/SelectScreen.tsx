import { CommonActions } from '@react-navigation/native';
import { useContext } from 'react';
import { ScreenModeContext, ScrollView, StackTypeContext } from '@/components';
import { TableRow, TableRowLabel } from '@/components/tableRow';
import { useAnimatedHeader, useModalHeader } from '@/navigation/headers';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useSafeNavigation } from '@/navigation/useSafeNavigation';
import { getSelectResult, returnToAsker } from './getSelectResult';

/** The options of a select field. Choosing one returns its key to the screen that asked. */
export function SelectScreen() {
  const navigation = useSafeNavigation();
  const stackType = useContext(StackTypeContext);
  const isScreen = useContext(ScreenModeContext) === 'screen';
  const {
    id = '',
    title,
    fromScreen = '',
    options = [],
    keyAccessor = '',
    labelAccessor = '',
  } = useRouteParams<'Select'>();

  const [onScroll] = useAnimatedHeader({ title, leftBack: true, disableHeader: !isScreen });
  useModalHeader({ title, leftBack: true, disableHeader: isScreen });

  const choose = (key: string) => {
    const result = getSelectResult(stackType, fromScreen, id, key);
    navigation.dispatch(CommonActions.navigate(fromScreen, result, returnToAsker));
  };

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
