export type RequestMethod = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

export type RequestError = { title?: string; detail?: string; status?: number };

export type RequestStatus = {
  url: string;
  /** Of a POST: the client id of the model being created. */
  clientId?: string;
  state: 'inFlight' | 'resolved' | 'rejected' | 'offlineCache';
  etag?: string;
  date?: string;
  status?: number;
  errors?: RequestError[];
};

/** Request key to status; a cleared entry holds null. */
export type RequestRecords = Record<string, RequestStatus | null>;

export type RequestsState = Record<RequestMethod, RequestRecords>;

/** What the HTTP client answers. */
export type Answer<Data = unknown> = {
  data: Data;
  status: number;
  headers: { etag?: string; date?: string; [name: string]: unknown };
};
