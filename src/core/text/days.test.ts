import { momentOf, SAME_DAY_EVERYWHERE } from './days';

test('a picked day is the same one from Hawaii to New Zealand in summer', () => {
  const moment = momentOf('2026-01-05', SAME_DAY_EVERYWHERE);
  const dayIn = (timeZone: string) => new Date(moment).toLocaleDateString('en-CA', { timeZone });
  expect(['Pacific/Honolulu', 'Asia/Kolkata', 'Pacific/Auckland', 'Pacific/Chatham'].map(dayIn)).toEqual(
    Array(4).fill('2026-01-05'),
  );
});
