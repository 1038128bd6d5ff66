import { type Ref, useCallback } from 'react';
import { Text, View } from '@/components';
import type { ListRef } from '@/components/list';
import { FlatListScreen } from '@/components/scroll/FlatListScreen';
import { getScrollView } from '@/components/scroll/scrollViews';
import { AutoCompleteRow } from './AutoCompleteRow';
import { InputValueRow } from './InputValueRow';
import {
  type AutocompleteListRow,
  type InputValue,
  isHeading,
  isInputValue,
  isNotice,
  type PickedPlace,
} from './types';

interface Props {
  ref?: Ref<ListRef<AutocompleteListRow>>;
  rows: AutocompleteListRow[];
  /** Whether analytics learns what is picked. */
  isReported: boolean;
  onResultSelected(result: PickedPlace): void;
  onInputValueSelected(result: InputValue): void;
}

const KeyboardScrollView = getScrollView(false, true);

const getKey = (row: AutocompleteListRow, index: number) => `${('id' in row && row.id) || row.type}_${index}`;
const getRowType = (row: AutocompleteListRow) => (isHeading(row) || isNotice(row) ? row.type : 'row');

function Heading({ label }: { label: string }) {
  return (
    <View.Column marginHorizontal="medium" marginTop="medium" marginBottom="small">
      <Text.BodyXSmallBold accessibilityRole="header" fontColor="$colors-baseGray">
        {label}
      </Text.BodyXSmallBold>
    </View.Column>
  );
}

const Notice = ({ text }: { text: string }) => (
  <View.Column accessibilityLiveRegion="polite" marginHorizontal="medium" marginVertical="base">
    <Text.BodySmall fontColor="$colors-baseGray">{text}</Text.BodySmall>
  </View.Column>
);

export function AutocompleteList({ ref, rows, isReported, onResultSelected, onInputValueSelected }: Props) {
  const renderItem = useCallback(
    ({ item }: { item: AutocompleteListRow }) => {
      if (isHeading(item)) return <Heading label={item.label} />;
      if (isNotice(item)) return <Notice text={item.text} />;
      if (isInputValue(item)) return <InputValueRow result={item} onResultSelected={onInputValueSelected} />;
      return <AutoCompleteRow result={item} isReported={isReported} onResultSelected={onResultSelected} />;
    },
    [isReported, onResultSelected, onInputValueSelected],
  );
  return (
    <View style={{ flex: 1 }}>
      <FlatListScreen
        ref={ref}
        data={rows}
        renderItem={renderItem}
        keyExtractor={getKey}
        getItemType={getRowType}
        bottomInset="bottom"
        keyboardShouldPersistTaps="handled"
        renderScrollComponent={KeyboardScrollView}
      />
    </View>
  );
}
