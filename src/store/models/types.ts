/** A stored server resource: flat, with its attributes in camel case. Attributes ending in Id hold text ids. */
export type Model = {
  id: string;
  type: string;
  lastFetchedAt?: number;
  [attribute: string]: unknown;
};

/** A model that waits in the offline write queue. */
export type ClientResource = Model & {
  pendingSave: true;
  clientId?: string;
  lastEdited?: Date | string;
  changeset?: Partial<Model>;
  /** An edit that the server takes no more. It isn't sent again before the user has changed it. */
  refused?: { edit: Partial<Model>; reason: { title?: string; detail?: string } };
  markedForDelete?: boolean;
  /** Who made the change. It is sent under no other name. */
  pendingUserId?: string | null;
  /** When the parents' counters took this change in, in milliseconds. A parent fetched later lacks it. */
  countedAt?: number;
  /**
   * Names of the attributes edited since the model was sent and no answer came. Absent as long as the server
   * can't know the model.
   */
  editedSinceSent?: string[];
};

export type ModelMap = Record<string, Model>;

/** Model type, then id. */
export type ModelsById = Record<string, ModelMap>;

/** Child type, then parent key, then parent id, then the ordered child ids. */
export type ActiveModelIds = Record<string, Record<string, Record<string, string[]>>>;

export type PagingRecord = {
  currentPage: number;
  hasNextPage: boolean;
  /** 0 until known. */
  pageCount: number;
  /** The parent of the last paginated fetch. */
  id?: string;
  /** So many rows were deleted since: the server has moved as many up from the pages below. */
  deletedRows?: number;
};

export type ModelMeta = Record<string, PagingRecord>;

/** Names stored models to drop: those whose field `key` equals `value`. */
export type Removal = { key: string; value: unknown };
export type RemovalsByType = Record<string, Removal[]>;

export type ModelsState = {
  modelsById: ModelsById;
  activeModelIds: ActiveModelIds;
  modelMeta: ModelMeta;
};
