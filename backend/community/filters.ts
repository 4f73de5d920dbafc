/*
 * Turns query parameters into predicates that the lists of posts and forums pass to `filter`. Each
 * builder checks its parameters first and refuses unknown values, so a bad request fails even when
 * the list is empty. The predicates are independent of each other and can be chained in any order.
 */
import type { Context } from 'hono';
import { type CategoryKey, categories, type TopicKey, topics } from '../data/community/categories';
import { refuse } from '../replies';
import { required } from '../requests';
import { isGiven } from './lists';
import { classes } from './members';
import type { Post } from './records';

/** What the tabs of a feed hold. */
const feedTypes: Record<string, (post: Post) => boolean> = {
  LATEST: () => true,
  // The kinds may overlap: an `ARTICLE` with an `IMAGE` attached is in both `PHOTOS` and
  // `ARTICLES`.
  PHOTOS: ({ postType, attachmentType }) => postType === 'images' || attachmentType === 'IMAGE',
  VIDEOS: ({ postType, attachmentType }) => postType === 'video' || attachmentType === 'VIDEO',
  // Any attachment takes a `POST` out of this tab; one with a `PDF` is found under `DOCUMENTS`
  // only.
  QUOTE: ({ postType, attachmentType }) => postType === 'POST' && !attachmentType,
  ARTICLES: ({ postType }) => postType === 'ARTICLE',
  DOCUMENTS: ({ attachmentType }) => attachmentType === 'PDF',
};

export const typeMatch = (type: string | undefined) =>
  feedTypes[required(type, 'newsFeedType')] ?? refuse(400, 'No such newsFeedType');

/** What the app calls the kinds of post where it counts them. */
const countedTypes = { IMAGE: 'PHOTOS', QUOTE: 'QUOTE', VIDEO: 'VIDEOS', COVER_IMAGE: 'ARTICLES', PDF: 'DOCUMENTS' };

/**
 * Counts with the same predicates that filter the feeds, so the two agree on what belongs to a
 * kind. As kinds overlap, the counts can add up to more than the number of posts.
 */
export const countByType = (posts: Post[]) =>
  Object.entries(countedTypes).map(([type, feed]) => ({ type, postCount: posts.filter(typeMatch(feed)).length }));

/** The community and the topic that are asked for; the first by its key or by its slug. */
export function placeMatch(context: Context) {
  const { communityCategory, category } = context.req.query();
  const isAny = (value: string | undefined) => !isGiven(value) || value === 'all';
  const community = categories.find(({ slug, key }) => communityCategory === slug || communityCategory === key);
  // `community` stays undefined both for "any" and for an unknown name. Only the latter is
  // refused, so below an undefined `community` can mean that every community matches.
  if (!isAny(communityCategory) && !community) refuse(404, 'No such community');
  if (!isAny(category) && !topics.some((topic) => topic === category)) refuse(400, 'No such topic');
  return (entry: { communityCategory: CategoryKey; category: TopicKey }) =>
    (!community || entry.communityCategory === community.key) && (isAny(category) || entry.category === category);
}

/** The user's own filter; `choices` tells what an entry has of each kind. */
export function customMatch<Entry>(
  context: Context,
  choices: Record<string, (entry: Entry) => (string | undefined)[]>,
) {
  const { customFilterType: type, customFilter } = context.req.query();
  if (!isGiven(type) || type === 'ALL') return () => true;
  const valuesOf = choices[type] ?? refuse(400, 'No such customFilterType');
  // A type without values leaves `wanted` empty, and the predicate then lets every entry through.
  const wanted = isGiven(customFilter) ? customFilter.split(',') : [];
  if (type === 'studentClass' && wanted.some((each) => !classes.includes(each))) refuse(400, 'No such class');
  // One shared value is enough: with `a,b` wanted, an entry that has `b` passes. An undefined
  // value, such as the class of a post without one, does not match.
  return (entry: Entry) => wanted.length === 0 || valuesOf(entry).some((value) => value && wanted.includes(value));
}
