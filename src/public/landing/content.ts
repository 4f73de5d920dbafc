import { settings } from '@/core/settings';

/** The address of a picture on the image host. */
export const hosted = (file: string) => `${settings.IMAGE_BASE_URL}${file}`;

export const statement =
  'Technology belongs beside the blackboard, not in its place: it brings the world into the classroom and leaves the teaching to the teachers.';

export const founder = {
  firstName: 'Meera',
  surname: 'Anand',
  introduction: `Meera Anand taught in schools for twelve years. Her best lessons began with a newspaper on the desk and a question nobody had prepared, and she wondered why such lessons were rare.

She started Zentrovia to make them ordinary: a place where students read about their world, talk about it with others of their age, and do something about it, with their school at their side.`,
};

/** The five solutions, one slide each. */
export const landingSlideData = [
  {
    id: '1',
    image: hosted('landing-slide-1.webp'),
    title: 'Customize Newsletters and Daily Quiz',
    benefits: [
      'Choose the topics that each class reads about.',
      'Send a newsletter that is ready for the morning assembly.',
      'Follow the day’s news with a short quiz.',
      'Add birthdays and announcements of your own school.',
      'See who took part and how they did.',
    ],
    link: `${settings.WEB_BASE_URL}solutions/sprigal`,
  },
  {
    id: '2',
    image: hosted('landing-slide-2.webp'),
    title: 'Digital Question Bank Library',
    benefits: [
      'Keep your teachers’ questions in one place.',
      'Find a question by class, subject, topic and level.',
      'Put an assessment together from questions you already have.',
      'Let students practise at their own pace.',
      'Share good questions with the whole faculty.',
    ],
    link: `${settings.WEB_BASE_URL}solutions/mureto`,
  },
  {
    id: '3',
    image: hosted('landing-slide-3.webp'),
    title: 'Sustainability in Education',
    benefits: [
      'Pass on books, uniforms and supplies you no longer need.',
      'Find school materials that others have finished with.',
      'Spend less at the start of a school year.',
      'Keep useful things out of the bin.',
      'Show children what sharing can do.',
    ],
    link: `${settings.WEB_BASE_URL}solutions/gyrel`,
  },
  {
    id: '4',
    image: hosted('landing-slide-4.webp'),
    title: 'Where Students Find Their Murmo',
    benefits: [
      'Share writing, art and ideas with other students.',
      'Meet students from other schools who like the same things.',
      'Talk about questions that matter in the forums.',
      'Report on school life as a junior reporter.',
      'Flag a post that does not belong in a school.',
    ],
    link: `${settings.WEB_BASE_URL}solutions/murmo`,
  },
  {
    id: '5',
    image: hosted('landing-slide-5.webp'),
    title: 'Unlocking Doors of Innovation through Collaboration',
    benefits: [
      'Start a project about something you care about.',
      'Work on it together with other students.',
      'Collect everyone’s contributions in one place.',
      'Learn to plan, to listen and to finish.',
      'Show the result to your school and beyond.',
    ],
    link: `${settings.WEB_BASE_URL}solutions/bandro`,
  },
];

/** What the platform does for schools and students. */
export const benefitItems = [
  'Students read news that is chosen for their age and interests.',
  'A few minutes of quiz a day turn reading into a habit.',
  'Teachers build assessments from questions they already have.',
  'Every student finds a place to speak up and be heard.',
  'Projects bring classes and schools together around one idea.',
  'Schools see how their classes take part and where help is needed.',
  'Books and supplies that are passed on save money and waste.',
].map((text, index) => ({ text, image: hosted(`transformative-benefits-${index + 1}.webp`) }));
