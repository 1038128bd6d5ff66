/*
 * Turns a set of changed filter values into analytics events. For each changed name the matching
 * field is looked up in the panel tree, its type decides how the change is described, and the
 * event goes out with the panel source that the field carries. Names that the tree doesn't hold
 * are skipped.
 */
import { AnalyticsService } from '@/services/analytics/AnalyticsService';
import { searchFilterChangedEvent } from '@/services/analytics/eventNames';
import { extractDriveTimeDuration } from '../driveTime/driveTimeValue';
import type { SearchFilters } from '../search/combineAppliedFilters';
import type { FilterPanelConfig } from './buildChildren';

type Change = { key: string; value: string | boolean };

/**
 * Searches depth first, and the first match wins. The empty default ends the recursion at nodes
 * without children.
 */
function findField(nodes: FilterPanelConfig[] = [], name: string): FilterPanelConfig | undefined {
  for (const node of nodes) {
    const found = node.name === name ? node : findField(node.children, name);
    if (found) return found;
  }
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Which choice of a list was ticked or cleared. */
function getChoiceChange(change: Change, value: unknown, previous: unknown): Change {
  if (isText(value) && isText(previous)) {
    // From "a,b" to "a,b,c" the result is "c" with true; from "a,b" to "b" it is "a" with false.
    // Unless exactly one choice stands out, the key stays the filter's own name.
    const [now, before] = [value.split(','), previous.split(',')];
    const wasRemoved = before.length > now.length;
    const [longer, shorter] = wasRemoved ? [before, now] : [now, before];
    const changed = longer.filter((choice) => !shorter.includes(choice));
    return { key: changed.length === 1 ? changed[0] : change.key, value: !wasRemoved };
  }
  if (isText(previous) && !value) return { key: previous, value: false };
  if (isText(value) && !previous) return { key: value, value: true };
  return change;
}

function describeChange(field: FilterPanelConfig, value: unknown, previous: unknown): Change {
  const change = { key: field.name, value: typeof value === 'string' ? value : Boolean(value) };
  if (field.type === 'multiSelect') {
    const { key, value: isChosen } = getChoiceChange(change, value, previous);
    const options: { name: string; label?: string }[] = field.options ?? [];
    return { key: options.find(({ name }) => name === key)?.label || key, value: isChosen };
  }
  if (field.type === 'driveTime' && typeof value === 'string') {
    return { ...change, value: extractDriveTimeDuration(value) };
  }
  return change;
}

/** Reports each filter that changed since the values before, under the name that the user sees. */
export function reportFilterAnalyticsOnChange(
  tree: FilterPanelConfig | undefined,
  changes: SearchFilters,
  previousValues: SearchFilters = {},
) {
  for (const [name, value] of Object.entries(changes)) {
    const field = findField(tree?.children, name);
    if (!field) continue;
    const change = describeChange(field, value, previousValues[name]);
    // False passes this check, so a cleared tick box is reported, while an emptied text is not.
    if (!change.key || change.value === '') continue;
    AnalyticsService.event(searchFilterChangedEvent, { ...change, panelSource: field.panelSource });
  }
}
