import { main, recommend } from './address';

export const assessmentsEndpoints = {
  // Assessment lists and authoring.
  GetAssignmentList: main(
    '/assignment/list?instituteId={instituteId}&facultyId={facultyId}&studentClass={studentClass}&subjectId={subjectId}&page={page}&size={size}',
  ),
  GetInsAssignmentList: main(
    '/assignment/institute/list?instituteId={instituteId}&facultyId={facultyId}&studentClass={studentClass}&subjectId={subjectId}&page={page}&size={size}&facultyName={facultyName}',
  ),
  GetStudentList: main(
    '/assignment/institute/student/list?username={username}&instituteId={instituteId}&page={page}&size={size}',
  ),
  GetAssignmentWiseStudentList: main(
    '/assignment/student/list_assignment_wise?instituteId={instituteId}&assignmentId={assignmentId}&username={username}&studentClass={studentClass}&page={page}&size={size}',
  ),
  AssignmentCompleteQuestionList: main(
    '/assignment/completed_question_list_for_student?assignmentId={assignmentId}&userId={userId}',
  ),
  GetAssignmentDetails: main('/assignment/question_list?assignmentId={1}&userId={2}'),
  CreateAssessment: main('/assignment/create'),
  UpdateAssessment: main('/assignment/update'),
  SaveToDraftAssessment: main('/draft/assignment/create'),
  GetDraftData: main('/draft/get?id={1}&userId={2}'),
  GetCopyData: main('/assignment/copy/data?assignmentId={1}&userId={2}'),
  CreateNewsletterAssignment: main('/assignment/create_by_newsletter'),
  UpdateNewsletterAssignment: main('/assignment/update-for-newsletter'),
  GetAllCategories: () => main('/institute-class/config-categories'),
  GetNewsByArticleIds: main('/daily-news/get/articles?articleIds={1}'),
  DownloadAssessment: main(
    '/assignment/download?assignmentId={assignmentId}&userId={userId}&answerRequired={answerRequired}',
  ),

  // Attempts and results.
  GetRecommendedAssignment: main('/assignment/get_recommended?instituteId={instituteId}&userId={userId}'),
  GetStudentAssignmentList: main(
    '/assignment/student/list?instituteId={instituteId}&userId={userId}&subjectId={subjectId}&page={page}&size={size}',
  ),
  GetInactiveStudentAssignmentList: main(
    '/assignment/inactive/student/list?instituteId={instituteId}&userId={userId}&subjectId={subjectId}&page={page}&size={size}',
  ),
  GetInstituteFaceRecognitionStatus: main('/subscription/institute/face-recognition-status?instituteId={1}'),
  GetFaceRecognitionState: recommend('/users/user-image-verification-status?userId={1}'),
  InitiateAssignment: main('/assignment/submit/initiate'),
  GetStudentQuestionList: main('/assignment/question_list_for_student?assignmentId={1}'),
  SubmitAssessment: main('/assignment/submit/save'),

  // MCQ practice and question-bank creation.
  GetMcqFilter: recommend('/questionbank/mcq-filter?userId={userId}'),
  GetMcqFilterList: recommend(
    '/questionbank/get-mcq-data?userId={userId}&instituteId={instituteId}&subject={subject}&className={className}&facultyId={facultyId}&topic={topic}&page={page}&size={size}',
  ),
  PostMcqData: recommend('/questionbank/mcq-answer'),
  GetScore: recommend('/questionbank/get-mcq-score?userId={userId}'),
  GetAttemptedQuestion: recommend(
    '/questionbank/get-user-attampted-questions-list?userId={userId}&page=0&size=150&className={className}&subjectName={subjectName}',
  ),
  UserAttmptedQuestionCount: recommend('/questionbank/get-user-attampted-questions-count?userId={userId}'),
  CreateQuestionBank: recommend('/questionbank/user-question-bank-create'),
  GetQustionBankSubjectByClass: recommend(
    '/questionbank/get-subjects-by-class?userId={userId}&instituteId={instituteId}&className={className}',
  ),
  GetQuestionBankTopicByClass: recommend(
    '/questionbank/get-topics-by-subjects?userId={userId}&instituteId={instituteId}&className={className}&subjects={subject}',
  ),
  GetQuestionBankTopics: main(
    '/board/class/subject/chapter/list?boardId={boardId}&studentClass={studentClass}&subjectId={subjectId}',
  ),
  CreateQuestionBankTopic: main('/board/class/subject/chapter/save'),
  GetFacultyByClass: recommend(
    '/questionbank/get-faculties-by_class?userId={userId}&instituteId=null&className={className}&search=&page=0&size=50',
  ),

  // Question library and summaries.
  GetQuestionBankLibrarySuggestion: recommend(
    '/questionbank/get-question-bank-library-suggestion?instituteId={instituteId}&className={className}&subject={subject}&topicName={topicName}&pageType={pageType}&page={page}&size={size}',
  ),
  GetQuestionAdoptionStatus: recommend('/questionbank/get-institute-adoption-status?instituteId={1}'),
  GetInsQuestionSummary: recommend(
    '/questionbank/institute-wise-question-summary?instituteId={instituteId}&subject={subject}&className={className}&page={page}&size={size}',
  ),
  GetQuestionBankClassSubjectList: recommend('/questionbank/institute-wise-question-summary-dropdown?instituteId={1}'),
  GetInsFacultyQuestionCount: recommend(
    '/questionbank/institute-wise-faculty-question-count?instituteId={instituteId}&className={className}&subject={subject}&page={page}&size={size}',
  ),
  GetInsFacultyQuestionDetails: recommend(
    '/questionbank/institute-faculty-question-details?instituteId={instituteId}&facultyId={facultyId}&className={className}&subject={subject}&page={page}&size={size}',
  ),
  GetFacultySummary: recommend(
    '/questionbank/get-faculty-question-summary?instituteId={instituteId}&facultyId={facultyId}&page={page}&size={size}',
  ),
  GetFacultyClassSubject: recommend(
    '/questionbank/institute-faculty-question-details-dropdown?instituteId={instituteId}&facultyId={facultyId}&className={className}',
  ),

  // Question-bank PDF downloads.
  GetDownloadQuestionOptionsList: recommend(
    '/questionbank/get-download-question-options-list?userId={userId}&instituteId={instituteId}&page=0&size=500&className={className}&subject={subject}&topicName={topicName}&userType={userType}',
  ),
  DownloadQuestionBankLibrary: main(
    '/questionBank/download?userId={userId}&instituteId={instituteId}&className={className}&subject={subject}&topic={topic}&answerRequired={answerRequired}&questionsIds={questionsIds}',
  ),
  GetDownloadQuesBankHistory: main(
    '/questionBank/history?userId={userId}&instituteId={instituteId}&page={page}&size={size}',
  ),
  ViewDownloadQuestions: main('/questionBank/history/view?id={1}'),
  DownloadQuesBank: main('/questionBank/history/download?id={1}'),
};
