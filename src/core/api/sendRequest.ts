import { client } from './client';
import type { Outcome } from './replies';

/** Follows a long request, as an upload. */
export type Transfer = {
  /** Told how much has been sent, from 0 to 1. */
  onProgress?: (share: number) => void;
  /** Gives the request up. */
  signal?: AbortSignal;
};

export type ServiceRequest = {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  /** The one outcome that tells that it was done; without it, every success does. For requests that write, sent by `ask`. */
  success?: Outcome;
  body?: unknown;
  /** Sends and accepts cookies. */
  credentials?: boolean;
  /** In milliseconds, where the usual time is too long. */
  timeLimit?: number;
  transfer?: Transfer;
};

export const sendRequest = ({ method = 'GET', url, body, credentials, timeLimit, transfer }: ServiceRequest) =>
  client.request({
    method,
    url,
    data: body,
    withCredentials: credentials,
    timeout: timeLimit,
    signal: transfer?.signal,
    onUploadProgress: transfer?.onProgress && (({ progress = 0 }) => transfer.onProgress?.(progress)),
  });
