import type { Audience, FormFieldConfig } from '@/components/form/FormFieldConfig';
import { camelCase } from '@/utils/words';
import type { PanelNode, SearchFilterDefinition } from '../search/types';

export const SEARCH_GROUP_TYPE = {
  GROUP: 'group',
  SEARCH_FILTER: 'search-filters',
  SEARCH_FILTER_GROUP: 'search-filter-group',
  SEARCH_FILTER_COMPONENT: 'search-filter-component',
  SEARCH_FILTER_COPY_GROUP: 'search-filter-copy-group',
} as const;

export const isSearchFilterCopyGroup = (type?: string) => type === SEARCH_GROUP_TYPE.SEARCH_FILTER_COPY_GROUP;

/** A form field, or a group of them, made from a panel of the search filters. */
export interface FilterPanelConfig extends Omit<FormFieldConfig, 'children'> {
  /** The panel's name in analytics. */
  panelSource: string;
  children?: FilterPanelConfig[];
}

type DefinitionsById = Record<string, SearchFilterDefinition | undefined>;

const fieldTypes: Record<string, string | undefined> = {
  radio: 'radioSpaceBetween',
  multi_select: 'multiSelect',
};

const getAudiences = ({ audienceFiltering }: PanelNode): Audience[] =>
  Array.isArray(audienceFiltering) ? audienceFiltering : [];

function buildFilter(
  { type, id = '' }: PanelNode,
  { controlType, options, filterMeta }: SearchFilterDefinition,
  prefix: string,
  panelSource: string,
): FilterPanelConfig {
  return {
    name: id,
    fieldId: `${prefix}${id}`,
    type: fieldTypes[controlType] ?? camelCase(controlType),
    panelSource,
    options: options?.map(({ value, displayName, description, icon }) => ({
      name: value,
      id: value,
      value,
      label: displayName,
      description,
      icon,
      type,
      panelSource,
    })),
    value: filterMeta?.defaultValue,
    collapseAfter: filterMeta?.collapseAfter?.mobile,
  };
}

/** Makes the form fields of a whole panel or of one of its nodes; nothing for what shows nothing. */
export function buildChildren(
  node: PanelNode | PanelNode[] | undefined,
  definitions: DefinitionsById,
  prefix = '',
  panelSource = '',
): FilterPanelConfig | undefined {
  if (!node) return undefined;
  const buildList = (nodes: PanelNode[] = []) =>
    nodes.flatMap((child) => buildChildren(child, definitions, prefix, panelSource) ?? []);

  if (Array.isArray(node)) return { name: 'filter', type: 'group', panelSource, children: buildList(node) };

  const { type, id = '', name = '', groupId = '', content } = node;
  if (type === SEARCH_GROUP_TYPE.SEARCH_FILTER_COMPONENT) {
    const audienceFiltering = getAudiences(node);
    return { name: id, fieldId: id, type: 'searchFilterComponent', panelSource, audienceFiltering };
  }
  const isCopy = isSearchFilterCopyGroup(type);
  if (!node.hidden && (isCopy || (type === SEARCH_GROUP_TYPE.SEARCH_FILTER_GROUP && content))) {
    return {
      name,
      fieldId: `${prefix}${groupId}-group`,
      type: isCopy ? camelCase(type) : 'group',
      ...(!isCopy && { label: name }),
      description: isCopy ? node.copy : node.description,
      panelSource,
      audienceFiltering: getAudiences(node),
      highlighted: Boolean(node.highlighted),
      formattedSubGroupname: Boolean(node.formattedSubGroupName),
      children: buildList(content),
    };
  }
  const definition = type === SEARCH_GROUP_TYPE.SEARCH_FILTER ? definitions[id] : undefined;
  return definition && buildFilter(node, definition, prefix, panelSource);
}

/** The ids that a panel places, without those of hidden groups. */
export function extractPanelKeys(node: PanelNode | PanelNode[]): string[] {
  if (Array.isArray(node)) return node.flatMap(extractPanelKeys);
  if (node.type === SEARCH_GROUP_TYPE.SEARCH_FILTER_GROUP && node.content) {
    return node.hidden ? [] : extractPanelKeys(node.content);
  }
  return node.id ? [node.id] : [];
}
