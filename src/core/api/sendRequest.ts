import { client } from './client';

export type ServiceRequest = {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  body?: unknown;
  /** Sends and accepts cookies. */
  credentials?: boolean;
  /** In milliseconds, where the usual time is too long. */
  timeLimit?: number;
};

export const sendRequest = ({ method = 'GET', url, body, credentials, timeLimit }: ServiceRequest) =>
  client.request({ method, url, data: body, withCredentials: credentials, timeout: timeLimit });
