import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import type { Post } from '@/core/store/posts';
import type { SchoolFeedRequest } from './api';

/** What each tab asks the backend for. */
const feedTypes = { Images: 'PHOTOS', Posts: 'QUOTE', Videos: 'VIDEOS', Articles: 'ARTICLES', Documents: 'DOCUMENTS' };

type MediaTab = keyof typeof feedTypes;

export const mediaTabs = Object.keys(feedTypes) as MediaTab[];

export type GetPosts = (request: SchoolFeedRequest) => Promise<Post[]>;

/** The posts of one kind; `name` tells the feeds apart. */
export function useSchoolFeed(name: string, getPosts: GetPosts) {
  const [tab, setTab] = useState<MediaTab>('Images');
  const session = useSession();
  const request = {
    postRequestingUserId: readerId(session?.user ?? null),
    newsFeedType: feedTypes[tab],
    page: 0,
    size: 200,
  };
  const load = useLoad(['school feed', name, request], () => getPosts(request), {
    enabled: session !== undefined,
    keepLast: true,
  });

  return { tab, setTab, load };
}
