import { useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import type { Post, PostAsIdentity } from '@/core/records/posts';
import { getInstitudeId, readStoredSession } from '@/core/session';
import { changeRecord, removeRecord } from '@/core/store/changeRecord';
import { showFailure } from '@/ui/snackbar';
import { useDialog } from '@/ui/useDialog';
import { useTask } from '@/ui/useTask';
import { saveCommunityPost, saveMagzineData } from '../api';
import { UNDER_REVIEW } from '../composer/postRules';
import { type PlaceName, places } from './places';
import { type QuestionName, questions } from './questions';
import type { PostActions } from './types';
import type { ReportAnswer } from './useReport';

type PostActionOptions = {
  /** Nothing until they are known. */
  identities: PostAsIdentity[] | undefined;
  /** See `usePostEligibility`. */
  mayPost: () => Promise<boolean>;
  /** 'pending' are the user's own posts that wait for approval. */
  place: PlaceName;
  onEdited?: () => void;
  /** The post was deleted, accepted or declined. */
  onGone?: () => void;
};

type Dialog = 'edit' | 'leave' | 'report' | 'restricted' | QuestionName | ReportAnswer;

/** Milliseconds. */
const RESTRICTED_AFTER = 1000;
const REVIEW_ASKED_AFTER = 500;

/** What the menu of a post does; `PostActionDialogs` draws the `dialogs`. The `actions` stay the same from drawing to drawing. */
export function usePostActions({ identities, mayPost, place, onEdited, onGone }: PostActionOptions) {
  const navigation = useNavigation();
  const { opensAfter, asksAfter, tellsAfter, hidesReviewed } = places[place];
  const [dialog, open] = useDialog<Dialog>();
  const [post, setPost] = useState<Post>();
  /** Each opening of the edit dialog starts with the post's own text. */
  const [edition, setEdition] = useState(0);
  const { run } = useTask();

  const reporterId = identities?.[0]?.userId;
  const saverId = useRef(reporterId);
  saverId.current = reporterId;

  const actions = useMemo((): PostActions => {
    const openFor = (concerned: Post, next: Dialog, delay = opensAfter) => {
      setPost(concerned);
      open(next, delay);
    };
    /** Shows the change at once. */
    const change = async (concerned: Post, fields: Partial<Post>, send: (userId: string) => Promise<unknown>) => {
      try {
        await changeRecord('post', concerned.id, fields, async () => {
          const userId = saverId.current ?? (await readStoredSession()).user?.userId;
          if (!userId) throw new Error('Nobody to save it for');
          await send(userId);
        });
      } catch {
        showFailure('The change could not be saved. Please try again.');
      }
    };

    return {
      edit(concerned) {
        // Articles are written in the web app.
        if (concerned.postType === 'ARTICLE') return navigation.navigate('OpenFromWeb');
        setEdition((number) => number + 1);
        openFor(concerned, 'edit');
      },
      remove: (concerned) => openFor(concerned, 'remove'),
      report: (concerned) => openFor(concerned, 'report'),
      accept: (concerned) => openFor(concerned, 'accept', REVIEW_ASKED_AFTER),
      decline: (concerned) => openFor(concerned, 'decline', REVIEW_ASKED_AFTER),
      save(concerned) {
        const featuredPost = !concerned.featuredPost;
        change(concerned, { featuredPost }, (userId) =>
          saveCommunityPost({ userId, postId: concerned.id, markFeatured: featuredPost }),
        );
      },
      saveForMagazine(concerned) {
        const saveMagazineEntity = !concerned.saveMagazineEntity;
        change(concerned, { saveMagazineEntity }, async (userId) =>
          saveMagzineData({
            instituteId: await getInstitudeId(false),
            userId,
            postId: concerned.id,
            markMagazineEntity: saveMagazineEntity,
          }),
        );
      },
    };
  }, [navigation, open, opensAfter]);

  const dialogs = {
    dialog,
    post,
    edition,
    place,
    mayPost,
    reporterId,
    close: () => open(),
    leaveEdit: (changed: boolean) => (changed ? open('leave', asksAfter) : open()),
    returnToEdit: () => open('edit'),
    showRestricted: () => open('restricted', RESTRICTED_AFTER),
    showAnswer: (answer: ReportAnswer) => open(answer),
    finishEdit(edited: Post, reviewed: boolean) {
      if (reviewed && hidesReviewed) removeRecord('post', edited.id);
      const message = reviewed ? UNDER_REVIEW : 'Your post has been updated successfully!';
      open({ message }, tellsAfter);
      onEdited?.();
    },
    confirm(name: QuestionName, concerned: Post) {
      open();
      run(
        () => questions[name].send(concerned),
        () => onGone?.(),
        concerned.id,
      );
    },
  };

  return { actions, dialogs };
}

export type PostDialogs = ReturnType<typeof usePostActions>['dialogs'];
