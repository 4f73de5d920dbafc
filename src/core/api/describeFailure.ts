import { isAxiosError } from 'axios';

/** What may be logged or stored of a failed request: never its body, query, headers or reply. */
export function describeFailure(problem: unknown) {
  const message = problem instanceof Error ? problem.message : 'Unknown failure';
  if (!isAxiosError(problem)) return { message };
  return {
    method: problem.config?.method?.toUpperCase(),
    path: problem.config?.url?.replace(/[?#].*$/s, ''),
    status: problem.response?.status,
    message,
  };
}
