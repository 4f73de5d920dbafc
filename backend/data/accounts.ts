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
  attachment: { attachmentUrl: '/images/school.png' },
  profileCompleted: true,
};

const atSchool = {
  instituteId: school.id,
  instituteCustomUrl: school.customUrl,
  instituteName: school.name,
  instituteAttachment: school.attachment,
};

const mira = {
  ...atSchool,
  type: 'CANDIDATE',
  id: 'student-mira',
  userId: 'user-mira',
  customUrl: 'mira-solberg',
  candidateCustomUrl: 'mira-solberg',
  name: 'Mira Solberg',
  username: 'Mira Solberg',
  email: 'mira@riverbend.example',
  studentClass: '8',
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
  email: 'jonas@riverbend.example',
  studentClass: '5',
  defaultProfile: false,
  createTime: Date.UTC(2024, 7, 26),
};

const individual = (key: string, name: string, mobile: string) => ({
  type: 'INDIVIDUAL',
  id: `individual-${key}`,
  userId: `user-${key}`,
  customUrl: name.toLowerCase().replace(' ', '-'),
  name,
  username: name,
  email: `${key}@riverbend.example`,
  mobile,
  profileCompleted: true,
});

const parent = individual('helena', 'Helena Solberg', '5550100101');
const teacher = individual('tomas', 'Tomas Ferreira', '5550100102');
const headOffice = individual('ruth', 'Ruth Adeyemi', '5550100103');

const teacherAtSchool = {
  ...teacher,
  ...atSchool,
  type: 'FACULTY',
  userType: 'FACULTY',
  id: 'faculty-tomas',
  userId: 'user-tomas-faculty',
  candidateId: 'candidate-tomas',
  customUrl: 'tomas-ferreira-riverbend',
  status: 'ACTIVE',
};

const adminAtSchool = {
  ...atSchool,
  type: 'ADMIN',
  id: 'admin-ruth',
  userId: school.userId,
  customUrl: school.customUrl,
};

const nobody = { profileUpdateTermAndCondition: true, instituteAdminList: [], facultyList: [], studentList: [] };

/** What a lookup by custom URL finds, by the first segment of its path. */
export const profiles = {
  institute: [school],
  user: [mira, jonas],
  faculty: [teacherAtSchool],
  individual: [
    { ...nobody, ...parent, studentList: [mira, jonas] },
    { ...nobody, ...teacher, facultyList: [teacherAtSchool] },
    { ...nobody, ...headOffice, instituteAdminList: [adminAtSchool] },
  ],
};

const password = 'Riverbend1';
const webStore = { emailVerified: true, authToken: 'demo-web-store-token' };

/** The demo accounts: `user` is what a sign-in answers, `refreshToken` a session that is open from the start. */
export const accounts = {
  institute: {
    signIn: '/institute/login',
    names: [school.email],
    password,
    refreshToken: 'demo-session-institute',
    user: school,
  },
  candidate: {
    signIn: '/user/login',
    names: ['ZEN1001', mira.email],
    password,
    refreshToken: 'demo-session-candidate',
    user: mira,
  },
  individual: {
    signIn: '/individual/login',
    names: [parent.email, parent.mobile],
    password,
    refreshToken: 'demo-session-individual',
    user: { ...parent, ...webStore },
  },
  faculty: {
    signIn: '/individual/login',
    names: [teacher.email, teacher.mobile],
    password,
    refreshToken: 'demo-session-faculty',
    user: { ...teacher, ...webStore },
  },
  admin: {
    signIn: '/individual/login',
    names: [headOffice.email, headOffice.mobile],
    password,
    refreshToken: 'demo-session-admin',
    user: { ...headOffice, ...webStore },
  },
};
