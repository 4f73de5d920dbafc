import type { GlyphName } from '@/ui/icons/AppIcon';

type CommunityTopic = { value: string; label: string; glyph: GlyphName };

/** What a post can be about. The first stands for every topic. */
export const communityTopics: readonly CommunityTopic[] = [
  { value: 'all', label: 'All', glyph: 'Category_Stroke' },
  { value: 'ACADEMICS', label: 'Academics', glyph: 'Academics' },
  { value: 'AWARDS', label: 'Awards', glyph: 'Awards' },
  { value: 'AWARENESS', label: 'Awareness', glyph: 'Awareness' },
  { value: 'CHALLENGES', label: 'Challenges', glyph: 'Challenges' },
  { value: 'CURRENT_AFFAIRS', label: 'Current Affairs', glyph: 'Current-Affairs' },
  { value: 'EVENTS', label: 'Events', glyph: 'Events' },
  { value: 'FUN', label: 'Fun', glyph: 'Fun' },
  { value: 'HISTORY', label: 'History', glyph: 'History' },
  { value: 'INNOVATIONS', label: 'Innovations', glyph: 'Innovations' },
  { value: 'JUNIOR_REPORTERS', label: 'Junior Reporters', glyph: 'Junior-Reporters' },
  { value: 'STORIES', label: 'Stories', glyph: 'Stories' },
  { value: 'STUDENT_SPOTLIGHTS', label: 'Student Spotlights', glyph: 'Student-Spotlights' },
  { value: 'TIPS_AND_TRICKS', label: 'Tips And Tricks', glyph: 'Tips-and-Tricks' },
];
