import { accounts, profiles } from './data/accounts';

export type User = {
  type: string;
  id: string;
  userId: string;
  customUrl: string;
  email?: string;
  mobile: string;
  /** Of a student: the id within the institute, and the one within the product. */
  candidateId?: string;
  zentroviaId?: string;
  instituteId?: string;
  /** Of an individual: false until the first code has been verified. */
  emailVerified?: boolean;
};

export type Account = { password: string; user: User };

/** A profile as an individual's list of linked ones has it. */
type LinkedEntry = {
  id: string;
  userId: string;
  instituteId: string;
  defaultProfile?: boolean;
  /** Of an administrator: "ENABLE" while the person may act for the school. */
  status?: string;
  leftTime?: number;
  /** A teacher's. */
  facultyStatus?: string;
  classSectionSubjectList?: { studentClass: string }[];
};

export type Profile = {
  type: string;
  id: string;
  userId: string;
  customUrl: string;
  name: string;
  firstName?: string;
  lastName?: string;
  email?: string;
  mobile: string;
  countryCode?: string;
  addressDetail?: object;
  /** A school's, before the names of its assessments. */
  assignmentPrefix?: string;
  instituteId?: string;
  studentClassData?: { id: string };
  section?: string;
  /** A student's, within the product. */
  zentroviaId?: string;
  attachment?: { attachmentUrl: string } | null;
  /** The account under which a school or a teacher takes the quiz. */
  candidateId?: string;
  wallet?: { coins: number; amount: number };
  /** 0 while a student or a teacher is at the school. */
  leftTime?: number;
  /** A teacher's. */
  facultyStatus?: string;
  classSectionSubjectList?: { studentClass: string }[];
  instituteAdminList?: LinkedEntry[];
  facultyList?: LinkedEntry[];
  studentList?: LinkedEntry[];
};

type Profiles = Record<keyof typeof profiles, Profile[]>;

/** Everybody one backend knows: the demo accounts, and whoever signs up. */
export class People {
  accounts: Account[] = structuredClone(Object.values(accounts));
  profiles: Profiles = structuredClone(profiles);

  /** A parent may use a child's address, so an address is looked up among accounts of one type. */
  find(type: string, emailOrMobile: string) {
    const address = emailOrMobile.toLowerCase();
    return this.accounts.find(
      ({ user }) => user.type === type && [user.email?.toLowerCase(), user.mobile].includes(address),
    );
  }

  /** A change is known wherever the person's record stands. */
  change(userId: string, fields: object) {
    const records = [...this.accounts.map(({ user }) => user), ...Object.values(this.profiles).flat()];
    for (const record of records) {
      if ('userId' in record && record.userId === userId) Object.assign(record, fields);
    }
  }

  /** Somebody's own account takes the quiz, a school's or a teacher's by its student account. */
  addCoins(readerId: string, coins: number) {
    const profile = Object.values(this.profiles)
      .flat()
      .find(({ userId, candidateId }) => [userId, candidateId].includes(readerId));
    if (!profile) return;
    const before = profile.wallet ?? { coins: 0, amount: 0 };
    this.change(profile.userId, { wallet: { ...before, coins: before.coins + coins } });
  }

  findStudent(candidateId: string, instituteId: string) {
    return this.accounts.find(({ user }) => user.candidateId === candidateId && user.instituteId === instituteId);
  }
}
