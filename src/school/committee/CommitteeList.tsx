import { useNavigation } from '@react-navigation/native';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { PeopleList } from '../PeopleList';
import { SearchBar } from '../SearchBar';
import { AddCommitteeModal } from './AddCommitteeModal';
import { EditCommitteeModal } from './EditCommitteeModal';
import { MemberCard } from './MemberCard';
import { useCommittee } from './useCommittee';

/** Those who read the posts of some classes before everybody else does. */
export function CommitteeList() {
  const navigation = useNavigation();
  const committee = useCommittee();
  const { search, form, question } = committee;
  const dialog = {
    instituteId: committee.instituteId,
    question,
    onClose: committee.closeForm,
    onSaved: committee.showAll,
  };

  return (
    <>
      <PeopleList
        what="committee"
        add={{ label: '+ Committee', busy: committee.opening, onPress: committee.add }}
        search={
          search && <SearchBar search={search} onChange={committee.changeSearch} classPlaceholder="Select Your Class" />
        }
        people={committee.members}
        failed={committee.failed}
        onRetry={committee.reload}
        renderPerson={(member) => (
          <MemberCard
            member={member}
            onOpen={() => navigation.navigate('CommitteeHistory', { data: member })}
            onEdit={() => committee.edit(member)}
            onChangeStatus={() => committee.changeStatus(member)}
          />
        )}
      />
      {form && 'users' in form && <AddCommitteeModal {...dialog} users={form.users} />}
      {form && 'member' in form && <EditCommitteeModal {...dialog} member={form.member} />}
      <QuestionDialogs question={question} />
    </>
  );
}
