/** A reply of any of the backends, as far as it can be told without knowing which. */
export type AnyReply = {
  statusCode?: number;
  status?: string | number;
  message?: string;
  body?: unknown;
  data?: unknown;
  error?: unknown;
};

/** What a reply says of a request that was done, in the words of its backend. */
export type Outcome = 200 | 201 | 202 | '200 OK' | '201 CREATED' | '202 ACCEPTED';

/** The reply of the main backend; a refused request answers with the same record. */
export type ApiEnvelope<Body = unknown> = {
  statusCode?: number;
  /** The outcome as text, as "200 OK". */
  status?: string;
  message?: string;
  body?: Body;
  error?: unknown;
};

/** The reply of the recommendation service; 200 is success. */
export type RecommendationReply<Data = unknown> = {
  status?: number;
  data?: Data;
  error?: unknown;
};
