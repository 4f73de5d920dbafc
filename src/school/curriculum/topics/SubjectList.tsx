import { useState } from 'react';
import type { CurriculumClass } from '@/core/navigation/routes';
import { moderateScale } from '@/core/theme';
import { Notice } from '@/ui/Notice';
import { SkeletonList } from '@/ui/SkeletonList';
import { SkeletonShape } from '@/ui/SkeletonShape';
import { showStored } from '@/ui/showStored';
import type { ClassSubject } from '../api';
import { useClassSubjects } from '../useClassSubjects';
import { AddTopics } from './AddTopics';
import { SavedTopics } from './SavedTopics';
import { SubjectCard } from './SubjectCard';

export function SubjectList({ place }: { place: CurriculumClass }) {
  const { instituteId, boardId, studentClass, curriculumId } = place;
  const subjects = useClassSubjects({ instituteId, boardId, studentClass });
  /** Of the one subject whose topics are shown. */
  const [expandedId, setExpandedId] = useState<string>();
  const [extended, setExtended] = useState<ClassSubject>();

  if (!subjects.data) {
    if (subjects.failed) return <Notice text="The subjects could not be loaded." onRetry={subjects.reload} />;
    return <SkeletonList card={<SkeletonShape width="100%" height={moderateScale(56)} />} />;
  }

  if (subjects.data.length === 0) return <Notice text="This class has no subjects yet." />;

  /** The counts follow, and the list that was open is no longer the newest. */
  const refresh = async () => {
    await showStored(subjects.reload);
    setExpandedId(undefined);
  };

  return (
    <>
      {subjects.data.map((subject) => (
        <SubjectCard
          key={subject.id}
          subject={subject}
          expanded={subject.id === expandedId}
          onExpand={() => setExpandedId(subject.id === expandedId ? undefined : subject.id)}
          onAdd={() => setExtended(subject)}
        >
          <SavedTopics curriculumId={curriculumId} subjectId={subject.id} onRemoved={refresh} />
        </SubjectCard>
      ))}
      {extended && (
        <AddTopics place={place} subject={extended} onChanged={refresh} onClose={() => setExtended(undefined)} />
      )}
    </>
  );
}
