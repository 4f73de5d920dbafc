/*
 * Builds the community's starting state from authored texts and a given time. createPost derives
 * each generated post from its index and now alone; seed then marks some as pending or blocked,
 * and after that adds reactions and comments drawn from one shared dice. Projects, contributions,
 * pending and reported posts come from their own modules and are appended last. The order of steps
 * matters, since each draw moves the dice on and later steps read what earlier ones have set.
 */
import { categories, topics } from '../data/community/categories';
import { replies as answers, comments as sayings } from '../data/community/comments';
import { forums as forumTexts, remarks } from '../data/community/forums';
import { documents, pictures as picturesOf, type Told, videos } from '../data/community/media';
import { hindiPosts, posts as texts } from '../data/community/posts';
import { participants } from './forums';
import { at, slugOf } from './lists';
import { classes, OPEN_COMMUNITY } from './members';
import { type Comment, type Post, type PostVisibility, Reactions, reactionKinds } from './records';
import { attachDocument, attachFilm, attachPictures, olderFilm, writeArticle } from './seedContents';
import { createForums, createMemberships } from './seedForums';
import { createPendingPosts, createReportedPosts } from './seedModeration';
import { authors, everybody } from './seedPeople';
import { createContributions, createProjects } from './seedProjects';

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

/** What the school has said of somebody's newest posts. */
const decisions: Record<string, PostVisibility[]> = {
  'user-mira': ['ANYONE', 'PENDING_APPROVAL', 'BLOCKED', 'ANYONE', 'PENDING_APPROVAL'],
  'user-jonas': ['PENDING_APPROVAL'],
  'user-noor': ['PENDING_APPROVAL', 'ANYONE', 'BLOCKED'],
  'user-aditi-nair': ['PENDING_APPROVAL'],
  'user-daniel-mensah': ['PENDING_APPROVAL', 'BLOCKED'],
  'user-wei-zhang': ['PENDING_APPROVAL'],
};

const savedPosts = { 'user-mira': [2, 9, 21, 34], 'user-noor': [4, 12], 'user-tomas-faculty': [0, 16, 27] };

/** The same numbers in each run. */
function createDice(start: number) {
  // A Lehmer generator: the product stays below 2^47 and so is exact in a double, and a start from
  // 1 to 2147483646 never leads to 0. From 11 the next state is 530981. One draw more or less
  // changes everything drawn after it.
  let state = start;
  const roll = () => {
    state = (state * 48271) % 2147483647;
    return state / 2147483647;
  };
  return {
    below: (limit: number) => Math.floor(roll() * limit),
    pick: <T>(list: readonly T[]) => list[Math.floor(roll() * list.length)] as T,
  };
}

/** Takes each "{one|two|three}" as this telling has it. */
const tell = (text: string, telling: number) =>
  text.replace(/\{([^}]*)\}/g, (_, choices: string) => at(choices.split('|'), telling));

const everyText = [
  ...topics.flatMap((topic) => categories.map(({ key }) => ({ topic, category: key, text: texts[topic][key] }))),
  ...hindiPosts,
];

/** What a post consists of besides its text: every twentieth has the same. */
const kinds =
  'text photo text photos video photo article text grid photo five text photo article seven text document older photo text'.split(
    ' ',
  );

function createPost(index: number, now: number): Post {
  const round = Math.floor(index / kinds.length);
  // Some further in each round, so that every community gets some of each kind.
  const kind = at(kinds, index + 3 * round);
  // An older post is a film in odd rounds and pictures in even ones. Films for video and older
  // take neighbouring places, 2 * round and 2 * round + 1.
  const isVideo = kind === 'video' || (kind === 'older' && round % 2 === 1);
  const document = kind === 'document' ? at(documents, round) : undefined;
  // The steps lead through all texts and authors, to others each time.
  const told: Told =
    document ?? (isVideo ? at(videos, 2 * round + (kind === 'older' ? 1 : 0)) : at(everyText, index * 37));
  // Counts how often the list has been gone through, so that a text coming round again is told
  // differently. With 50 texts, index 120 would be telling 2. Odd tellings also take the later
  // topic where there is one.
  const telling = Math.floor(
    document ? round / documents.length : isVideo ? (2 * round) / videos.length : index / everyText.length,
  );
  const topic = telling % 2 === 1 && told.later ? told.later : told.topic;
  const description = tell(told.text, telling);
  const { userId, instituteId = OPEN_COMMUNITY, studentClass } = at(authors, index * 29);

  const id = `post-${index + 1}`;
  const pictures = (count: number, attachmentType?: string) =>
    attachPictures(
      id,
      Array.from({ length: count }, (_, place) => at(picturesOf[told.category], round + place)),
      attachmentType,
    );
  const photos = (count: number) => ({ attachmentType: 'IMAGE', attachmentIds: pictures(count) });
  // Functions, so that only the chosen kind is built. Text has no entry; the optional call below
  // then spreads nothing.
  const contents: Record<string, () => Partial<Post>> = {
    photo: () => photos(1),
    photos: () => photos(2 + (round % 2)),
    grid: () => photos(4),
    five: () => photos(5),
    seven: () => photos(7),
    article: () => ({ ...tellArticle(description, index), attachmentIds: pictures(1, 'COVER_IMAGE') }),
    video: () => attachFilm(id),
    document: () => ({ attachmentType: 'PDF', attachmentIds: document && [attachDocument(id, document)] }),
    older: () => (isVideo ? olderFilm : { postType: 'images', images: pictures(3) }),
  };

  // The contents come last so that an article can replace description and postType; the slug still
  // uses the plain text. Age grows faster than the index: index 40 is 1007 minutes plus 0.01 * 280
  // = 2.8 days old. Lower indexes are newer, which the decisions rely on.
  return {
    id,
    slug: slugOf(description, index),
    userId,
    instituteId,
    schoolOnly: instituteId !== OPEN_COMMUNITY && index % 6 === 4,
    communityCategory: told.category,
    category: topic,
    postType: 'POST',
    attachmentIds: [],
    description,
    studentClass: topic === 'STUDENT_SPOTLIGHTS' ? (studentClass ?? at(classes, index)) : undefined,
    createTime: Math.round(now - (7 + index * 25) * MINUTE - (index / 400) ** 2 * 280 * DAY),
    postVisibility: 'ANYONE',
    commentAllowed: index % 19 !== 11,
    removed: index % 67 === 40,
    ...contents[kind]?.(),
  };
}

/** The first sentence is the headline. */
function tellArticle(text: string, index: number) {
  // Splits at a space after a sentence mark and keeps the mark. "We won! All cheered." gives the
  // title "We won!", as just a full stop or danda is cut off.
  const [title = '', ...sentences] = text.split(/(?<=[.!?।]) /);
  return writeArticle(title.replace(/[.।]$/, ''), sentences.join(' '), index);
}

/** The community as it is when the backend starts. */
export function seed(now: number) {
  const dice = createDice(11);
  const posts = Array.from({ length: everyText.length * 3 }, (_, index) => createPost(index, now));
  const forums = createForums(now);
  const comments: Comment[] = [];
  const reactions = new Reactions();

  function react(entityId: string, most: number, people: { userId: string }[] = everybody) {
    const given = reactions.of(entityId);
    // Draws 0 to most - 1 times. A person drawn twice keeps only the later reaction, so the total
    // can be lower.
    for (let count = dice.below(most); count > 0; count -= 1) {
      given.set(dice.pick(people).userId, dice.below(3) ? 'LIKE' : dice.pick(reactionKinds));
    }
  }

  type Saying = { userId: string; userComment: string; parentId?: string };

  function say(entityId: string, since: number, saying: Saying, listeners?: { userId: string }[]) {
    const id = `comment-${comments.length + 1}`;
    // The cube pulls times towards since: a draw of 500 lands at 0.125 of the span. Nothing is
    // dated after now, and an answer, which gets its parent's time as since, never precedes it.
    const time = since + Math.round((now - since) * (dice.below(1000) / 1000) ** 3);
    comments.push({ id, entityId, time, ...saying });
    react(id, 5, listeners);
    return { id, time };
  }

  const anybody = () => dice.pick(everybody).userId;
  const answer = (entityId: string, { id, time }: { id: string; time: number }) =>
    say(entityId, time, { userComment: dice.pick(answers), userId: anybody(), parentId: id });

  function discuss(entityId: string, createTime: number, most: number) {
    for (let count = dice.below(most); count > 0; count -= 1) {
      const said = say(entityId, createTime, { userComment: dice.pick(sayings), userId: anybody() });
      // Runs from -1 to 2, so two of the four outcomes bring no answer.
      for (let left = dice.below(4) - 1; left > 0; left -= 1) answer(entityId, said);
    }
  }

  // Positions count a person's own posts that are not removed, newest first; decisions beyond the
  // last post land on a throwaway object. This has to precede the reactions, which skip
  // unpublished posts, and createPendingPosts, which looks for BLOCKED ones.
  for (const [userId, given] of Object.entries(decisions)) {
    const own = posts.filter((post) => post.userId === userId && !post.removed);
    for (const [index, postVisibility] of given.entries()) Object.assign(own[index] ?? {}, { postVisibility });
  }
  const saved = Object.entries(savedPosts).flatMap(([userId, chosen]) =>
    chosen.map((index) => `${userId} ${posts[index]?.id}`),
  );

  posts.forEach((post, index) => {
    if (post.postVisibility !== 'ANYONE') return;
    // Some are widely known, most are not.
    react(post.id, index % 11 === 3 ? 60 : 14);
    if (post.commentAllowed) discuss(post.id, post.createTime, index % 13 === 5 ? 18 : 4);
  });
  forums.forEach(({ id, createTime, participationType, visibility, instituteId }, index) => {
    const own = forumTexts[index]?.answers ?? [];
    // A forum without answers gets no reactions either and draws nothing from the dice.
    if (own.length === 0) return;
    const people = everybody.filter(
      ({ type, instituteId: school }) =>
        participants[participationType].includes(type) && (visibility === 'GLOBAL' || school === instituteId),
    );
    react(id, 30, people);
    const isOpen = participationType === 'EVERYONE';
    const adults = people.filter(({ type }) => ['FACULTY', 'INDIVIDUAL'].includes(type));
    // In a forum for everyone the answers come from students and the remarks below from adults;
    // elsewhere anyone allowed to take part may answer.
    const asked = people.filter(({ type }) => !isOpen || type === 'CANDIDATE');
    const first = dice.below(people.length);
    // Nobody says two things in one forum.
    own.forEach((userComment, place) => {
      const said = say(id, createTime, { userComment, userId: at(asked, first + place).userId }, people);
      if (isOpen && place === 1) answer(id, said);
    });
    // Every fifth remark, from a start that shifts with the forum: forum 2 gets remarks 2, 7, 12.
    remarks
      .filter((_, place) => isOpen && place % 5 === index % 5)
      .forEach((userComment, place) => {
        say(id, createTime, { userComment, userId: at(adults, first + place).userId }, people);
      });
  });

  const projects = createProjects(now);
  const pending = createPendingPosts(now, posts);
  const reported = createReportedPosts(now, { posts, forums });
  const contributions = createContributions(projects, now);
  // Appended after all are made, since createReportedPosts picks known posts by position and
  // createPendingPosts adds a decision for each BLOCKED post it is given.
  posts.push(...contributions, ...pending.posts, ...reported.posts);
  for (const post of contributions) {
    react(post.id, 9);
    discuss(post.id, post.createTime, 3);
  }
  return {
    posts,
    forums,
    projects,
    memberships: createMemberships(),
    comments,
    reactions,
    saved,
    decisions: pending.decisions,
    reportedEntities: reported.entities,
  };
}
