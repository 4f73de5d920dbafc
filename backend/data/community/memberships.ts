import type { CategoryKey } from './categories';

/** Who looks after each community, without "user-"; the others join by themselves. */
export const memberships: Record<CategoryKey, { admins: string[]; mentors: string[] }> = {
  SCIENCE_AND_TECHNOLOGY: {
    admins: ['tomas-faculty', 'riverbend'],
    mentors: ['anika-lakeside-faculty', 'carlos-mendes', 'amina-yusuf'],
  },
  ART_AND_CRAFT: { admins: ['farah-khan', 'erik-faculty'], mentors: ['usha-desai'] },
  SPORTS_AND_FITNESS: { admins: ['hilltop', 'deepa-krishnan'], mentors: ['mark-oduya', 'peter-lindgren'] },
  MUSIC_AND_DANCE: { admins: ['hugh-barrett'], mentors: ['rohini-kulkarni', 'ida-strand'] },
  BOOKS_AND_WRITING: { admins: ['george-thomas', 'noor'], mentors: ['nils-aalto', 'usha-desai', 'lata-pinto'] },
  NATURE_AND_CLIMATE: { admins: ['erik-faculty', 'harbour'], mentors: ['sunita-iyer'] },
  MATHS_AND_PUZZLES: { admins: ['tomas-faculty', 'sunita-iyer'], mentors: ['peter-lindgren'] },
  // Nobody has taken over yet.
  DEBATE_AND_SPEAKING: { admins: [], mentors: ['farah-khan', 'hugh-barrett'] },
  HEALTH_AND_WELLBEING: { admins: ['deepa-krishnan', 'riverbend'], mentors: ['gauri-salvi'] },
  COMMUNITY_SERVICE: { admins: ['amina-yusuf', 'banyan'], mentors: ['ben-archer', 'rohini-kulkarni'] },
};
