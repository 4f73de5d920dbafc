import { settings } from '@/core/settings';
import { Apis } from '.';

const noFilter = {
  postRequestingUserId: 1,
  newsFeedType: 'ALL',
  communityCategory: null,
  category: undefined,
  customFilterType: '',
  customFilter: undefined,
  instituteId: 2,
  page: 0,
  size: 20,
};

test.each([
  [
    'values that are missing are sent as words',
    Apis.GetCommunityFeedsData(noFilter),
    '/post/getNewsFeed?postRequestingUserId=1&newsFeedType=ALL&communityCategory=null&category=undefined&customFilterType=&customFilter=undefined&instituteId=2&page=0&size=20',
  ],
  [
    'a value used twice',
    Apis.GetForumSummary({ instituteId: 7, page: 0, size: 5 }),
    '/forum/list/7?instituteId=7&page=0&size=5',
  ],
  [
    'the order of two plain values',
    Apis.DeleteInstitudeCategory(5, 'TEN'),
    '/institute-class/delete?instituteId=5&studentClass=TEN',
  ],
  ['a list', Apis.GetNewsByArticleIds([11, 12]), '/daily-news/get/articles?articleIds=11,12'],
  [
    'signs with a meaning in addresses',
    Apis.PasswordChangeOtp('a+b&c#d@e'),
    '/otp/password_change_otp_send_institute?email=a%2Bb%26c%23d%40e',
  ],
  ['a path segment', Apis.GetStatesData('New/Old Land'), '/backend/region/states/New%2FOld%20Land'],
  ['half an emoji', Apis.GetDailyNews('a\ud83c🎓'), '/daily-news/related/articles?slug=a%EF%BF%BD%F0%9F%8E%93'],
  [
    'a faculty profile',
    Apis.GetUserDataByCustomUrl({ type: 'FACULTY', customUrl: 'x' }),
    '/faculty/get-by-customurl?customUrl=x',
  ],
  [
    'any other profile',
    Apis.GetUserDataByCustomUrl({ type: 'ADMIN', customUrl: 'x' }),
    '/individual/get-by-customurl?customUrl=x',
  ],
])('%s', (_, address, expected) => {
  expect(address).toBe(settings.API_AUTH_URL + expected);
});

test('entity id 0 asks for the news of every school', () => {
  const address = Apis.GetSchoolNewsEventsUnauth({ newsFeedType: 'NEWS', entityId: 0, page: 0, size: 5 });
  expect(address).toContain('&entityId=undefined&');
});

test('no endpoint is lost or has changed its kind', () => {
  const entries = Object.values(Apis);
  expect(entries).toHaveLength(309);
  expect(entries.filter((entry) => typeof entry === 'string')).toHaveLength(116);
});
