import { main } from './address';

export const instituteEndpoints = {
  // Admins and institute settings.
  GETAdmins: main('/institute/admin/list/?instituteId={instituteId}'),
  GetAdminsByInstituteId: main('/institute/admin/list?instituteId={1}'),
  AddAdmin: main('/institute/admin/add'),
  RemoveAdmin: main('/institute/admin/remove'),
  GetAdminStatus: main('/institute/admin/getById?instituteId={instituteId}&id={userId}'),
  GetAutoRegistration: main('/institute/get-auto-registration?instituteId={1}'),
  GetAssignmentPrefix: main('/institute/get-assignment-prefix?instituteId={1}'),
  UpdateAssignmentPrefix: main('/institute/update-assignment-prefix'),

  // Classes and their news categories.
  GetEnableClassList: main('/studentClass/get-enable-list'),
  GetConfigClasses: main('/institute/config-class?instituteId={1}'),
  GetMagzineConfigClasses: main('/institute/config-class?instituteId={1}'),
  GetInsConfigClasses: main('/institute-class/config-class?instituteId={1}'),
  GetEnableConfigCategory: main('/institute-class/config-categories'),
  GetAllClassCategory: main('/institute-class/get-all-class-categories?instituteId={1}'),
  PostInstitudeCategory: main('/institute-class/save-category'),
  UpdateInstitudeCategory: main('/institute-class/update-category'),
  DeleteInstitudeCategory: main('/institute-class/delete?instituteId={1}&studentClass={2}'),

  // Faculty.
  GetFacultyList: main(
    '/faculty/list?searchType={searchType}&searchQuery={searchQuery}&instituteId={instituteId}&page={page}&size={size}',
  ),
  GetFacultyDataByInstitudeId: main('/faculty/get?id={1}'),
  CreateFaculty: main('/faculty/create'),
  EditFaculty: main('/faculty/update-data'),
  FacultyRemove: main('/faculty/remove'),
  GetFacultyHistoryListApi: main('/faculty/history/list?facultyId={facultyId}&page={page}&size={size}'),
  GetActiveFaculties: main('/faculty/active-list?instituteId={instituteId}&studentClass={studentClass}'),

  // Curriculum, chapters and topics.
  GetCaricullamList: main('/curriculum/get?instituteId={1}'),
  CreateCarriculam: main('/curriculum/create'),
  GetCurriculumId: main('/curriculum/getId?instituteId={instituteId}&studentClass={class}'),
  GetSubjectByClass: main(
    '/curriculum/get/subjects?instituteId={instituteId}&boardId={boardId}&studentClass={studentClass}',
  ),
  GetChapterSubject: main('/chapter/get?subjectId={subjectId}&curriculumId={curriculumId}'),
  GetTopicList: main('/chapter/get?subjectId={subjectId}&curriculumId={curriculumId}'),
  GetChapterSubjectWise: main('/chapter/get/chapter_subjectwise?subjectId={subjectId}&curriculumId={curriculumId}'),
  CreateTopic: main('/chapter/add'),
  ChapterDelete: main('/chapter/delete'),

  // Boards.
  GetBoardsData: main('/board/list'),
  GetAvailabelClassList: main('/board/class/subject/available_list?boardId={1}'),
  GetAvailabelSubject: main('/board/class/subject/list?boardId={1}&studentClass={2}'),
  GetChapterListBySubject: main(
    '/board/class/subject/chapter/list?boardId={boardId}&studentClass={studentClass}&subjectId={subjectId}',
  ),
  AddTopicItem: main('/board/class/subject/chapter/save'),

  // Geography of the address forms.
  GetCountryData: main('/backend/region/countries'),
  GetStatesData: main('/backend/region/states/{1}'),
  GetCitiesData: main('/backend/region/cities/{1}'),

  // Tax information.
  TaxInformationData: main('/tax-information/get?userId={1}'),
  CreateUserTaxinformationData: main('/tax-information/save'),
  SaveUserTaxinformationData: main('/tax-information/save'),
  UpdateUserTaxinformationData: main('/tax-information/update'),
  GstInformationData: main('/gst/validate/get?gstin={1}'),

  // Student accounts.
  AddSingleStudentUpload: main('/user/account/create'),
  AddBulkStudentUpload: main('/user/bulk/upload'),
  GetBulkUploadHistoryData: main('/bulk/upload/history/data?referenceId={1}'),
  GetBulkUserListData: main('/bulk/upload/history/user/list?referenceId={referenceId}&timeStamp={timeStamp}'),
  GetCandidateListData: main('/user/list?instituteId={instituteId}&searchQuery={searchQuery}&page={page}&size={size}'),
};
