import { readSettings, type SettingName } from './readSettings';

const page = 'https://school.example/';
const complete: Record<SettingName, string | undefined> = {
  API_AUTH_URL: 'http://localhost:4010',
  API_URL: 'http://localhost:4010/legacy',
  ENV_TYPE: 'prod',
  DECRYPTION_REQUIRED: 'false',
  SECRET_KEY: '0123456789abcdef',
  SECRET_IV: 'fedcba9876543210',
  WEB_APP_BASE_URL: page,
  WEB_BASE_URL: page,
  WEB_STORE_BASE_URL: page,
  IMAGE_BASE_URL: page,
  GROUP_WEB_APP_BASE_URL: page,
  GROUP_WEB_BASE_URL: page,
  PLAYSTORE_URL: page,
  APPSTORE_URL: page,
  SUPPORT_EMAIL: 'support@school.example',
  SUPPORT_PHONE: '+1 555 010 0000',
  FLAG_BASE_URL: 'https://flags.example/',
  LAYOUT_PREVIEW_BASE_URL: page,
  RECENT_SEARCH_URL: undefined,
  FALLBACK_CLIP_URL: page,
  PROMPT_CLIP_URL: page,
  BLOCKED_HOSTS: 'ads.example, tracker.example',
};

test('texts become what they stand for', () => {
  expect(readSettings(complete)).toMatchObject({
    DECRYPTION_REQUIRED: false,
    RECENT_SEARCH_URL: '',
    BLOCKED_HOSTS: ['ads.example', 'tracker.example'],
  });
});

test.each<[SettingName, string | undefined]>([
  ['API_URL', undefined],
  ['ENV_TYPE', ''],
  ['API_AUTH_URL', 'http://localhost:4010/'],
  ['WEB_BASE_URL', 'https://school.example'],
  ['PLAYSTORE_URL', 'javascript:alert(1)'],
  ['SUPPORT_EMAIL', 'mailto:support'],
  ['DECRYPTION_REQUIRED', 'yes'],
  ['SECRET_KEY', 'too short'],
  ['SECRET_IV', '0123456789abcdeé'],
])('%s set to %p stops the start with its name', (name, value) => {
  expect(() => readSettings({ ...complete, [name]: value })).toThrow(`The setting EXPO_PUBLIC_${name} `);
});
