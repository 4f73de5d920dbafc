import type { Forum } from '@/core/records/forums';
import type { Post } from '@/core/records/posts';
import type { Project } from '@/core/records/projects';
import type { Session } from '@/core/session';
import { categoryReader } from '@/core/session/communityIds';
import type { FeedFilter, FilterType } from '../feed/filters';
import { getAllUnauthForum } from '../forums/api';
import { fetchCommunityFeedsData } from '../posts/api';
import { findIdentities } from '../posts/identities/useIdentities';
import { mediaKinds } from '../posts/mediaKinds';
import { getAllUnauthProject } from '../projects/api';

/** The tabs of a community's page. */
export const contentTabs = ['Images', 'Videos', 'Documents', 'Articles', 'Forums', 'Projects'] as const;

export type ContentTab = (typeof contentTabs)[number];

/** By what each tab can be narrowed. */
export function filtersOf(tab: ContentTab): readonly FilterType[] {
  if (tab === 'Forums') return ['institute'];
  return tab === 'Projects' ? ['studentClass', 'institute', 'country'] : ['studentClass', 'institute'];
}

export type ContentsRequest = {
  tab: ContentTab;
  /** A community's slug, or "all". */
  communityCategory: string;
  /** A topic, or "all". */
  category: string;
  filter: FeedFilter | undefined;
  murmo: boolean;
};

export type Entry = Post | Forum | Project;

/**
 * What a community has in one of its tabs: the newest posts, or all forums or projects.
 * Everybody finds the same forums and projects; nobody without an account finds posts.
 */
export async function loadContents(
  { tab, filter, murmo, ...place }: ContentsRequest,
  session: Session | undefined,
): Promise<Entry[]> {
  const customFilter = filter?.values.join(',');
  if (tab === 'Forums')
    return getAllUnauthForum({
      ...place,
      customFilterType: filter ? 'institute' : 'ALL',
      customFilter: customFilter ?? '',
    });

  const request = { ...place, customFilterType: filter?.type ?? null, customFilter: customFilter ?? null };
  if (tab === 'Projects') return getAllUnauthProject(request);

  const reader = session && categoryReader(session, await findIdentities(session), murmo);
  if (!reader?.postRequestingUserId) return [];
  const posts = { ...request, ...reader, newsFeedType: mediaKinds[tab].newsFeedType, page: 0, size: 10 };
  return (await fetchCommunityFeedsData(posts)).items;
}
