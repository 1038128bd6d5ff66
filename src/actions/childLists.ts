import uniq from 'lodash/uniq';
import type { ActiveModelIds, ModelsById } from '@/store/models/types';
import { camelCase } from '@/utils/words';

/** What a request path asks for: F/D/C is the children C of one F. */
export type ModelPath = {
  /** The first segment, as written. */
  parent: string;
  id?: string;
  isNested: boolean;
  /** The fetched type, as written. */
  type: string;
};

export function readPath(path: string, modelTypeOverride?: string): ModelPath {
  const [parent, id, child, ...rest] = path.split('/');
  const isNested = child !== undefined && rest.length === 0;
  return {
    parent,
    id: id && decodeURIComponent(id),
    isNested,
    type: modelTypeOverride ?? (isNested ? child : parent),
  };
}

type Context = {
  path: ModelPath;
  include?: unknown;
  models: ModelsById;
  earlier: ActiveModelIds;
  /** Later pages, and answers without a connection, add to the lists; others replace them. */
  keepEarlier: boolean;
  isOffline: boolean;
};

const specialTypes: Record<string, string> = { items: 'listItems', author: 'users' };

export const getChildType = (name: string) =>
  specialTypes[name] ?? camelCase(name.endsWith('s') ? name : `${name}s`);

function getIncludes({ path, include, models }: Context): string[] {
  if (typeof include !== 'string') return [];
  const [first] = Object.values(models[camelCase(path.type)] ?? {});
  return include
    .split(',')
    .map((entry) => entry.split('.').at(-1) ?? entry)
    .filter((name) => !first?.[`${name}Id`]);
}

/** The child-id lists that an answer fills: its own under their parent, and the included ones. */
export function getChildLists(context: Context): ActiveModelIds {
  const { path, models, earlier, keepEarlier, isOffline } = context;
  const lists: ActiveModelIds = {};

  const record = (name: string, parentKey: string) => {
    const childType = getChildType(name);
    const children = Object.values(models[childType] ?? {});
    const startList = (parentId: string) =>
      (keepEarlier && earlier[childType]?.[parentKey]?.[parentId]) || [];
    lists[childType] ??= {};
    lists[childType][parentKey] ??= {};
    const byParent = lists[childType][parentKey];

    if (parentKey === path.parent) {
      if (path.id) byParent[path.id] = uniq([...startList(path.id), ...children.map(({ id }) => id)]);
      return;
    }
    const parentIdName = `${parentKey.slice(0, -1)}Id`;
    for (const child of children) {
      const parentId = child[parentIdName];
      if (!parentId) continue;
      const key = String(parentId);
      byParent[key] ??= [...startList(key)];
      if (!byParent[key].includes(child.id)) byParent[key].push(child.id);
    }
  };

  if (!isOffline) for (const name of getIncludes(context)) record(name, path.type);
  if (path.isNested) record(path.type, path.parent);
  return lists;
}
