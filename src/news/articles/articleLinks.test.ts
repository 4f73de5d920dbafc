import { openSourcePage } from './articleLinks';

test.each([
  ['https://otters.example/return', 'https://otters.example/return'],
  ['otters.example/return', ''],
  ['//otters.example/return', ''],
  ['javascript:alert(1)', ''],
  [undefined, ''],
])('the source page of an article at %s', (newsUrl, url) => {
  const navigate = jest.fn();
  openSourcePage({ newsUrl }, { navigate });
  expect(navigate).toHaveBeenCalledWith('LinkView', expect.objectContaining({ url }));
});
