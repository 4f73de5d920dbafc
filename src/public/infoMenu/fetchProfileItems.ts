import { Platform } from 'react-native';
import { contentsOf, readPlainList } from '@/core/api/contents';
import { describeFailure } from '@/core/api/describeFailure';
import { Apis } from '@/core/api/endpoints';
import { plainCall } from '@/core/api/plainCall';
import type { ApiEnvelope } from '@/core/api/replies';
import type { RouteName } from '@/core/navigation/routes';
import { settings } from '@/core/settings';

export type InfoMenuEntry = {
  /** Unique only among the fixed entries of its group: fetched categories bring their own. */
  id: number | string;
  name: string;
  /** None for a heading, and for what is still to come. */
  path?: RouteName;
  /** The page that "CommonWebview" shows. */
  webUrl?: string;
  /** The page is shown without a title. */
  staticPage?: boolean;
};

/** A group of entries or, when it has none, a link to a legal text or to an address outside the app. */
export type InfoMenuGroup = {
  id: number;
  title: string;
  data: InfoMenuEntry[];
  /** Its fetched categories are still to come. */
  incomplete?: boolean;
  path?: 'Terms' | 'Privacy';
  webUrl?: string;
};

type Category = { id: string; categoryName: string; slug: string };

export const SOLUTIONS_HEADING = 'The Zentrovia Suite';

const page = (id: number | string, name: string, path: string): InfoMenuEntry => ({
  id,
  name,
  path: 'CommonWebview',
  webUrl: settings.WEB_BASE_URL + path,
  staticPage: true,
});

const categoryPages = (categories: Category[], folder: string) =>
  categories.map(({ id, categoryName, slug }) => page(id, categoryName, folder + encodeURIComponent(slug)));

async function fetchCategories(url: string) {
  try {
    const { ok, reply } = await plainCall<ApiEnvelope<Category[]>>(url);
    return readPlainList<Category>(contentsOf(ok ? reply : null), ({ categoryName, slug }) => categoryName && slug);
  } catch (problem) {
    console.error('Menu categories failed:', describeFailure(problem));
    return [];
  }
}

const faqCatgory = () => fetchCategories(Apis.FaqCategory);
const resourceCatgory = () => fetchCategories(`${settings.API_AUTH_URL}/backend/blog-category/public/list-count`);

/** The information menu. Without the backend it only lacks the categories of blog and FAQ. */
export async function fetchProfileItems() {
  const [faqCategories, blogCategories] = await Promise.all([faqCatgory(), resourceCatgory()]);
  return infoMenu(
    categoryPages(faqCategories, 'help-center/faq-category/'),
    categoryPages(blogCategories, 'blogs/category/'),
  );
}

export function infoMenu(faqPages?: InfoMenuEntry[], blogPages?: InfoMenuEntry[]): InfoMenuGroup[] {
  return [
    {
      id: 1,
      title: 'Company',
      data: [
        page(1, 'About US', 'company/about-us'),
        page(2, 'The Idea That Became Zentrovia', 'company/the-idea-that-became-zentrovia'),
        page(3, 'Why Us', 'company/why-us'),
        page(4, 'CSR', 'company/csr'),
        page(5, 'Sustainability', 'company/sustainability'),
      ],
    },
    {
      id: 2,
      title: 'Solutions',
      data: [
        { id: 5, name: SOLUTIONS_HEADING },
        page(6, 'Sprigal', 'solutions/sprigal'),
        page(7, 'Mureto', 'solutions/mureto'),
        page(8, 'Gyrel', 'solutions/gyrel'),
        page(9, 'Murmo', 'solutions/murmo'),
        page(10, 'Bandro', 'solutions/bandro'),
      ],
    },
    {
      id: 4,
      title: 'Resources',
      incomplete: !blogPages,
      data: [
        page(1, 'Blog', 'blogs'),
        ...(blogPages ?? []),
        page(9, 'Case Study', 'testimonials'),
        page(10, 'User stories', 'testimonials'),
        { id: 12, name: 'Learning' },
        { id: 13, name: 'Flash Cards', path: 'Flashcards' },
        { id: 14, name: 'Community Library', path: 'CommunityLibrary' },
        { id: 15, name: 'Forum', path: 'GlobalForum' },
        { id: 16, name: 'Project', path: 'BandroCategory' },
      ],
    },
    {
      id: 55,
      title: 'Feeds',
      data: [
        { id: 1, name: 'Community', path: 'Community' },
        { id: 2, name: 'Key Highlights' },
        { id: 3, name: 'Student Spotlight', path: 'SpotLight' },
        { id: 4, name: 'School News & Events', path: 'SchoolNewsEvents' },
        { id: 5, name: 'Junior Reporter', path: 'JuniorReporter' },
      ],
    },
    {
      id: 5,
      title: 'Help Center',
      incomplete: !faqPages,
      data: [
        page(1, 'FAQ', 'help-center/faq'),
        ...(faqPages ?? []),
        { id: 2, name: 'Others' },
        page(3, 'How to use', 'help-center/how-to-use'),
        page(4, 'Media kit', 'media-kit'),
        { id: 5, name: 'Contact Us', path: 'ContactUs' },
      ],
    },
    {
      id: 6,
      title: 'Rate this app',
      data: [],
      webUrl: Platform.OS === 'ios' ? settings.APPSTORE_URL : settings.PLAYSTORE_URL,
    },
    { id: 7, title: 'Terms & Conditions', data: [], path: 'Terms' },
    { id: 8, title: 'Privacy Policy', data: [], path: 'Privacy' },
  ];
}
