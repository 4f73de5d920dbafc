import { useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { Post } from '@/core/records/posts';
import { readerId } from '@/core/session';
import { useSession } from '@/core/session/useSession';
import { type MediaKind, mediaKinds } from '../posts/mediaKinds';
import type { SchoolFeedRequest } from './api';

export type GetPosts = (request: SchoolFeedRequest) => Promise<Post[]>;

/** The posts of one kind; `name` tells the feeds apart. */
export function useSchoolFeed(name: string, getPosts: GetPosts) {
  const [tab, setTab] = useState<MediaKind>('Images');
  const session = useSession();
  const request = {
    postRequestingUserId: readerId(session?.user ?? null),
    newsFeedType: mediaKinds[tab].newsFeedType,
    page: 0,
    size: 200,
  };
  const load = useLoad(['school feed', name, request], () => getPosts(request), {
    enabled: session !== undefined,
    keepLast: true,
  });

  return { tab, setTab, load };
}
