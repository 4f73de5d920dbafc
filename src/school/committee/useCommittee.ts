import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useLoad } from '@/core/api/useLoad';
import { schoolUsersInstituteId, staffInstituteId } from '@/core/session/schoolIds';
import { useSession } from '@/core/session/useSession';
import type { Choice } from '@/ui/form/ChoiceField';
import { useQuestion } from '@/ui/question/useQuestion';
import { showStored } from '@/ui/showStored';
import { showFailure } from '@/ui/snackbar';
import { useTask } from '@/ui/useTask';
import { getBoardId } from '../getBoardId';
import { isSearchable, noSearch, type Search } from '../SearchBar';
import { useSetupQuestions } from '../useSetupQuestions';
import { type CommitteeMember, getCommitteeList, getUserList, updateMemberStatus } from './api';
import { findMembers, newMemberChoices } from './rules';

/** The approval committee of the own school, and what can be done with it. */
export function useCommittee() {
  const session = useSession();
  const instituteId = session && staffInstituteId(session);
  const {
    data: all,
    failed,
    reload,
  } = useLoad(['committee', instituteId], () => getCommitteeList(instituteId), {
    enabled: instituteId !== undefined,
  });
  const [search, setSearch] = useState(noSearch);
  // At each visit and after a change everybody is shown, whatever stands in the search.
  const [searching, setSearching] = useState(false);
  useFocusEffect(useCallback(() => setSearching(false), []));
  const [form, setForm] = useState<{ users: Choice[] } | { member: CommitteeMember }>();
  const question = useQuestion();
  const { askForProfile } = useSetupQuestions(question);
  const opening = useTask(showFailure, { quietOnceLeft: true });

  const showAll = () => {
    setForm(undefined);
    setSearching(false);
    showStored(reload);
  };

  return {
    instituteId,
    members: all && (searching ? findMembers(all, search) : all),
    failed,
    reload,
    search: isSearchable(all) ? search : undefined,
    changeSearch(wanted: Search) {
      setSearch(wanted);
      setSearching(true);
      if (wanted.by !== search.by) reload();
    },
    question,
    form,
    closeForm: () => setForm(undefined),
    showAll,
    opening: opening.busy,
    add() {
      if (!session?.user) return;
      const { user } = session;
      const users = { instituteId: schoolUsersInstituteId(session), userType: user.type };
      opening.run(
        async () =>
          (await getBoardId(user)) &&
          newMemberChoices(await getUserList(users), all ?? (await getCommitteeList(instituteId))),
        (choices) => {
          if (choices) setForm({ users: choices });
          else askForProfile();
        },
      );
    },
    edit(member: CommitteeMember) {
      // Or the form for a new member would take its place.
      opening.drop();
      setForm({ member });
    },
    changeStatus({ id, username, status }: CommitteeMember) {
      opening.drop();
      const enabling = status === 'DISABLE';
      question.ask({
        message: `Confirm ${enabling ? 'enabling' : 'disabling'} ${username} as an approval committee member. Proceed?`,
        send: () => updateMemberStatus({ id, status: enabling ? 'ENABLE' : 'DISABLE' }),
        onDone: showAll,
      });
    },
  };
}
