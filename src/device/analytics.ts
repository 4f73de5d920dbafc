type SignInEvent = { method: string; id: number; event_name: string };

/** Reports a visitor's way into the app. Never fails. No analytics service is configured yet, so nothing is sent. */
export function logEvent(_event: 'login' | 'sign_up', _parameters: SignInEvent) {}
