import { screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { press } from '@/testing/actions';
import { renderScreen } from '@/testing/renderScreen';
import { ForumPanel } from './ForumPanel';

const forum = { id: 'forum-1', communityCategory: 'HEALTH_AND_WELLBEING' };

/** First beside a list, then beside a forum. */
function Panel() {
  const [isForum, setForum] = useState(false);
  return (
    <>
      <Button title="Show a forum" onPress={() => setForum(true)} />
      <ForumPanel guest forum={isForum ? forum : undefined} />
    </>
  );
}

const sections = () =>
  ['Topics', 'Forum', 'Related Posts', 'Other Forums'].filter((name) => screen.queryByRole('button', { name }));

test('beside a forum stands what goes with it, in place of the topics and the best forums', async () => {
  const { route } = await renderScreen('UnauthForumView', Panel);
  await press('Open the forum panel');
  expect(sections()).toEqual(['Topics', 'Forum']);

  await press('Show a forum');
  expect(sections()).toEqual(['Related Posts', 'Other Forums']);
  await press('Related Posts');
  await press(/^Exam week/);
  expect(route().name).toBe('FeedDetailsUnauth');
});
