import type { ReactNode } from 'react';
import { useLoad } from '@/core/api/useLoad';
import type { UserDetails } from '@/core/session';
import { getStudentList } from './api';
import { StudentListCard } from './StudentListCard';
import { SummaryList } from './SummaryList';

type CandidateListProps = {
  /** The school. */
  user: UserDetails;
  filter: ReactNode;
  /** A part of the candidate's name. */
  username: string;
};

/** The results of a school's candidates. */
export function CandidateList({ user, filter, username }: CandidateListProps) {
  const search = { username, instituteId: user.userId };
  const list = useLoad(['candidate results', search], () => getStudentList(search), { keepLast: true });

  return (
    <SummaryList
      list={list}
      filter={filter}
      what="results"
      keyOf={({ id, userId }) => `${id} ${userId}`}
      renderCard={(item) => <StudentListCard key={`${item.id} ${item.userId}`} item={item} userData={user} />}
    />
  );
}
