type EventParameters = { id: number; event_name: string; method?: string };

/** Reports what people use. Never fails. No analytics service is configured yet, so nothing is sent. */
export function logEvent(_event: 'login' | 'sign_up' | 'article', _parameters: EventParameters) {}
