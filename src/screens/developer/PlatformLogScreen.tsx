/*
 * Copies the platform log into state when the screen mounts and lists that copy. Calls logged
 * while the screen is open do not show until it is mounted again. The header's Clear button
 * empties both the log and the copy.
 */
import { useState } from 'react';
import { Text, View } from '@/components';
import { FlatListScreen } from '@/components/scroll/FlatListScreen';
import { useAnimatedHeader } from '@/navigation/headers';
import { type PlatformLogEntry, platformLog } from '@/platform/log';

/**
 * Ids are given before the reversal, so three entries are listed with ids 2, 1, 0. Since map
 * returns a new array, the in-place reverse leaves the array from entries() as it was.
 */
const readEntries = () =>
  platformLog
    .entries()
    .map((entry, index) => ({ ...entry, id: index }))
    .reverse();

/**
 * Arguments are printed as indented JSON and cut at twelve lines; a call without arguments shows
 * just its name and time.
 */
function Entry({ service, call, args, at }: PlatformLogEntry) {
  return (
    <View.Column paddingVertical="mediumSmall" marginHorizontal="medium">
      <View.Row justifyContent="space-between" gap="base">
        <Text.BodySmallBold flexShrink>
          {service}.{call}
        </Text.BodySmallBold>
        <Text.BodyXSmall fontColor="$colors-baseGray">{new Date(at).toLocaleTimeString()}</Text.BodyXSmall>
      </View.Row>
      {args.length > 0 && (
        <Text.BodyXSmall selectable numberOfLines={12}>
          {args.map((value) => JSON.stringify(value, null, 1)).join(', ')}
        </Text.BodyXSmall>
      )}
    </View.Column>
  );
}

/** What this browser build would have told the outside services, newest first. */
export function PlatformLogScreen() {
  // The function is passed, not called, so React reads the log for the first render alone.
  const [entries, setEntries] = useState(readEntries);
  const clear = () => {
    // Both steps are needed: the state is a copy, so clearing the log by itself would leave the
    // old entries on the screen.
    platformLog.clear();
    setEntries([]);
  };
  const [onScroll] = useAnimatedHeader({
    title: 'Outside Services Log',
    leftBack: true,
    rightLabel: 'Clear',
    rightIcon: { onPress: clear },
  });
  return (
    <FlatListScreen
      data={entries}
      topInset="header"
      bottomInset="bottom"
      onScroll={onScroll}
      ItemSeparatorComponent={View.Divider}
      ListEmptyComponent={
        <Text.Body textAlign="center" marginTop="large">
          Nothing was sent yet.
        </Text.Body>
      }
      renderItem={({ item }) => <Entry {...item} />}
    />
  );
}
