/** A wallet, and where somebody lives. */
const atHome = (coins: number) => ({
  countryCode: '1',
  addressDetail: { country: 'Canada', state: 'Saskatchewan', city: 'Regina' },
  wallet: { coins, amount: coins / 10 },
});

const school = {
  type: 'INSTITUTE',
  id: 'school-riverbend',
  userId: 'user-riverbend',
  adminId: null,
  candidateId: 'candidate-riverbend',
  customUrl: 'riverbend-school',
  name: 'Riverbend School',
  username: 'Riverbend School',
  email: 'office@riverbend.example',
  mobile: '5550100100',
  city: 'Riverbend',
  attachment: { id: 'picture-riverbend', attachmentUrl: '/images/school.png' },
  countryCode: '1',
  academicSession: 'APRIL',
  board: { id: 'board-national', shortName: 'NBE' },
  assignmentPrefix: 'RBS',
  addressStatus: 'APPROVED',
  addressDetail: {
    addressLine1: '12 Orchard Lane',
    addressLine2: '',
    country: 'Canada',
    state: 'Saskatchewan',
    city: 'Regina',
  },
  profileCompleted: true,
};

/** Has no account of its own: an administrator runs it beside the first. */
const otherSchool = {
  ...school,
  id: 'school-lakeside',
  userId: 'user-lakeside',
  candidateId: 'candidate-lakeside',
  customUrl: 'lakeside-school',
  name: 'Lakeside International School',
  username: 'Lakeside International School',
  email: 'office@lakeside.example',
  mobile: '5550100200',
  city: 'Udaipur',
  attachment: { id: 'picture-lakeside', attachmentUrl: '/images/community/schools/lakeside.webp' },
  assignmentPrefix: 'LIS',
  addressDetail: { ...school.addressDetail, addressLine1: '3 Harbour Walk' },
};

/** The schools a student can choose from. */
export const institutes = [
  { id: school.id, name: school.name, city: school.city },
  { id: otherSchool.id, name: otherSchool.name, city: otherSchool.city },
  { id: 'school-banyan', name: 'Banyan Tree Academy', city: 'Pune' },
  { id: 'school-hilltop', name: 'Hilltop Public School', city: 'Shimla' },
  { id: 'school-harbour', name: 'Harbour View High School', city: 'Kochi' },
  { id: 'school-sunrise', name: 'Sunrise Open School' },
];

const linkTo = ({ id, customUrl, name, attachment }: typeof school) => ({
  instituteId: id,
  instituteCustomUrl: customUrl,
  instituteName: name,
  instituteAttachment: attachment,
});
const atSchool = linkTo(school);

const mira = {
  ...atSchool,
  type: 'CANDIDATE',
  id: 'student-mira',
  userId: 'user-mira',
  customUrl: 'mira-solberg',
  candidateCustomUrl: 'mira-solberg',
  name: 'Mira Solberg',
  username: 'Mira Solberg',
  firstName: 'Mira',
  lastName: 'Solberg',
  ...atHome(35),
  email: 'mira@riverbend.example',
  mobile: '5550100111',
  candidateId: 'RB108',
  zentroviaId: 'ZEN1001',
  zentRoviaId: 'ZEN1001',
  studentClass: '8',
  studentClassData: { id: 'EIGHT', description: 'Class 8' },
  section: 'A',
  profileCompleted: true,
  defaultProfile: true,
  createTime: Date.UTC(2021, 7, 23),
  leftTime: 0,
};

const jonas = {
  ...mira,
  id: 'student-jonas',
  userId: 'user-jonas',
  customUrl: 'jonas-solberg',
  candidateCustomUrl: 'jonas-solberg',
  name: 'Jonas Solberg',
  username: 'Jonas Solberg',
  firstName: 'Jonas',
  ...atHome(0),
  email: 'jonas@riverbend.example',
  mobile: '5550100112',
  candidateId: 'RB214',
  zentroviaId: 'ZEN1002',
  zentRoviaId: 'ZEN1002',
  studentClass: '5',
  studentClassData: { id: 'FIVE', description: 'Class 5' },
  section: 'B',
  profileCompleted: false,
  defaultProfile: false,
  createTime: Date.UTC(2024, 7, 26),
};

const individual = (key: string, name: string, mobile: string) => ({
  ...atHome(key === 'noor' ? 20 : 0),
  type: 'INDIVIDUAL',
  id: `individual-${key}`,
  userId: `user-${key}`,
  customUrl: name.toLowerCase().replace(' ', '-'),
  name,
  username: name,
  firstName: name.split(' ')[0],
  lastName: name.split(' ')[1],
  zentRoviaId: `ZEN-${key.toUpperCase()}`,
  birthday: { date: Date.UTC(1988, 4, 17) / 1000 },
  email: `${key}@riverbend.example`,
  mobile,
  profileCompleted: true,
});

const parent = individual('helena', 'Helena Solberg', '5550100101');
const teacher = individual('tomas', 'Tomas Ferreira', '5550100102');
const headOffice = individual('ruth', 'Ruth Adeyemi', '5550100103');
const reader = individual('noor', 'Noor Haddad', '5550100104');
const guest = individual('anika', 'Anika Rao', '5550100107');
const father = individual('erik', 'Erik Solberg', '5550100106');
const newcomer = individual('pavel', 'Pavel Novak', '5550100105');

const taught = [
  { id: 'subject-science', name: 'Science' },
  { id: 'subject-maths', name: 'Mathematics' },
];

/** A member of the faculty, as the school sees them. */
const facultyAtSchool = (key: string, person: ReturnType<typeof individual>, at = atSchool) => ({
  ...person,
  ...at,
  type: 'FACULTY',
  userType: 'FACULTY',
  id: `faculty-${key}`,
  userId: `user-${key}-faculty`,
  candidateId: `candidate-${key}`,
  customUrl: `${person.customUrl}-${at.instituteId.replace('school-', '')}`,
  status: 'ACTIVE',
  facultyStatus: 'ACTIVE',
  addressDetail: { ...school.addressDetail, addressLine2: 'Staff house' },
  classSectionSubjectList: [
    { studentClass: 'FIVE', sectionType: ['A', 'B'], subjects: taught },
    { studentClass: 'EIGHT', sectionType: ['A'], subjects: taught },
  ],
  subjects: taught,
  createTime: Date.UTC(2022, 3, 4),
  leftTime: 0,
});

const teacherAtSchool = facultyAtSchool('tomas', teacher);
const fatherAtSchool = facultyAtSchool('erik', father);

const guestAtSchools = [
  { key: 'lakeside', instituteName: 'Lakeside International School' },
  { key: 'banyan', instituteName: 'Banyan Tree Academy' },
].map(({ key, instituteName }) =>
  facultyAtSchool(`anika-${key}`, guest, {
    instituteId: `school-${key}`,
    instituteCustomUrl: `${key}-school`,
    instituteName,
    instituteAttachment: { id: `picture-${key}`, attachmentUrl: `/images/community/schools/${key}.webp` },
  }),
);

const adminAtSchool = (key: string, at = school) => ({
  ...linkTo(at),
  type: 'ADMIN',
  id: `admin-${key}`,
  userId: at.userId,
  customUrl: at.customUrl,
  status: 'ENABLE',
  createTime: Date.UTC(2023, 0, 9),
  leftTime: 0,
});

/** An individual without linked profiles. */
export const nobody = { profileUpdateTermAndCondition: true, instituteAdminList: [], facultyList: [], studentList: [] };

/** What a lookup by custom URL finds, by the first segment of its path. */
export const profiles = {
  institute: [school, otherSchool],
  user: [mira, jonas],
  faculty: [teacherAtSchool, fatherAtSchool, ...guestAtSchools],
  individual: [
    { ...nobody, ...parent, studentList: [mira, jonas] },
    { ...nobody, ...teacher, facultyList: [teacherAtSchool] },
    {
      ...nobody,
      ...headOffice,
      instituteAdminList: [adminAtSchool('ruth'), adminAtSchool('ruth-lakeside', otherSchool)],
    },
    {
      ...nobody,
      ...father,
      instituteAdminList: [adminAtSchool('erik')],
      facultyList: [fatherAtSchool],
      studentList: [mira, jonas],
    },
    { ...nobody, ...guest, facultyList: guestAtSchools },
    { ...nobody, ...reader },
    { ...nobody, ...newcomer },
  ],
};

const password = 'Riverbend1';
const webStore = { emailVerified: true, authToken: 'demo-web-store-token' };

/** The demo accounts: `user` is who a sign-in finds, `refreshToken` a session that is open from the start. */
export const accounts = {
  institute: { user: school, password, refreshToken: 'demo-session-institute' },
  candidate: { user: mira, password, refreshToken: 'demo-session-candidate' },
  /** A student who has not filled in the profile yet. */
  sibling: { user: jonas, password, refreshToken: 'demo-session-sibling' },
  /** A parent, linked to two students. */
  individual: { user: { ...parent, ...webStore }, password, refreshToken: 'demo-session-individual' },
  faculty: { user: { ...teacher, ...webStore }, password, refreshToken: 'demo-session-faculty' },
  admin: { user: { ...headOffice, ...webStore }, password, refreshToken: 'demo-session-admin' },
  /** Teaches at the children's school and helps in its office: linked to profiles of every kind. */
  linked: { user: { ...father, ...webStore }, password, refreshToken: 'demo-session-linked' },
  /** Teaches at two other schools; the first reviews what is posted. */
  guestTeacher: { user: { ...guest, ...webStore }, password, refreshToken: 'demo-session-guest-teacher' },
  reader: { user: { ...reader, ...webStore }, password, refreshToken: 'demo-session-reader' },
  /** Has signed up, but not entered the code yet. */
  unverified: {
    user: { ...newcomer, ...webStore, emailVerified: false },
    password,
    refreshToken: 'demo-session-unverified',
  },
};
