/*
 * Holds the fixed posts and comment that the preview draws.
 */
import { settings } from '@/core/settings';

/**
 * Joins without a separator, so the base address must bring its own closing slash. It serves the
 * video's address too.
 */
const picture = (name: string) => `${settings.IMAGE_BASE_URL}${name}`;

export type SamplePost = { id: string; type: string; images?: string[]; video?: string };

export const samplePosts: SamplePost[] = [
  { id: '1', type: 'text' },
  { id: '2', type: 'images', images: [picture('school.png'), picture('reading-week.png')] },
  { id: '3', type: 'video', video: picture('community/boat-race.mp4') },
];

/**
 * Replies have the same type, so threads can nest; an empty list ends one.
 */
export type SampleComment = {
  name: string;
  role: string;
  text: string;
  likes: number;
  time: string;
  replies: SampleComment[];
};

export const sampleComment: SampleComment = {
  name: 'Sample Student',
  role: 'Student',
  text: 'Congratulations to everybody who took part!',
  likes: 5,
  time: '2w',
  replies: [{ name: 'Sample Teacher', role: 'Faculty', text: 'Thank you!', likes: 0, time: '2w', replies: [] }],
};
