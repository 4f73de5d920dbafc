import { isAxiosError } from 'axios';

/** What may be logged or stored of a failed request: never its body, query, headers or reply. */
export function describeFailure(problem: unknown) {
  const { name, message } = problem instanceof Error ? problem : { name: '', message: 'Unknown failure' };
  // A parser's own message quotes the text that it could not read.
  if (name === 'SyntaxError') return { message: 'Not valid JSON' };
  if (!isAxiosError(problem)) return { message };
  return {
    method: problem.config?.method?.toUpperCase(),
    path: problem.config?.url?.replace(/[?#].*$/s, ''),
    status: problem.response?.status,
    message,
  };
}
