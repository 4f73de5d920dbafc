import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { QuestionDialogs } from '@/ui/question/QuestionDialogs';
import { PeopleList } from '../PeopleList';
import { SearchBar } from '../SearchBar';
import { AddFaculty } from './AddFaculty';
import { EditFacultyModal } from './EditFacultyModal';
import { FacultyCard } from './FacultyCard';
import { usualRights } from './facultyRules';
import { useFacultyList } from './useFacultyList';

/** The people who teach at a school. */
export function FacultyList() {
  const navigation = useNavigation();
  const faculty = useFacultyList();
  const [rights, setRights] = useState(usualRights);
  const { search, form, question } = faculty;
  const dialog = { question, onClose: faculty.closeForm, onSaved: faculty.showAll };

  return (
    <>
      <PeopleList
        what="faculty"
        add={{ label: '+ Faculty', busy: faculty.opening === 'new', onPress: faculty.add }}
        search={search && <SearchBar search={search} onChange={faculty.changeSearch} classPlaceholder="Select Type" />}
        people={faculty.members}
        failed={faculty.failed}
        onRetry={faculty.reload}
        renderPerson={(member) => (
          <FacultyCard
            member={member}
            opening={faculty.opening === member}
            onOpen={() => navigation.navigate('FacultyHistory', { facultyData: member })}
            onEdit={() => faculty.edit(member)}
            onRemove={() => faculty.remove(member)}
            onInvite={() => faculty.invite(member)}
          />
        )}
      />
      {form &&
        (form.member ? (
          <EditFacultyModal {...dialog} member={form.member} school={form.school} />
        ) : (
          <AddFaculty {...dialog} school={form.school} rights={rights} onChangeRights={setRights} />
        ))}
      <QuestionDialogs question={question} />
    </>
  );
}
