// Text for the operator to replace: have it checked by a lawyer and against what you really do with personal data.
import { parseLegalText } from './parseLegalText';

export const privacyPolicy = parseLegalText([
  `This Privacy Policy covers the Zentrovia app, its version for the browser and the services that schools,
students, teachers, parents and other readers use through them. In it, “we” and “us” mean Zentrovia, which operates
them.`,

  `It describes which personal data we collect, what we do with it, whom we share it with and what you can ask of
us. By using the services you agree to this policy. Where the law asks for a consent of its own, as it does for
children, we ask for that consent separately.`,

  `This policy tells you:`,
  `(a) which personal data we collect, and how it reaches us;`,
  `(b) what we use it for, and what we never use it for;`,
  `(c) who else may see it, and why;`,
  `(d) how we protect it, and how long we keep it; and`,
  `(e) which rights you have, and how to use them for yourself or for your child.`,

  `When you sign up, you tell us that you are at least 18 years old, or that your parent or lawful guardian has read
this policy and agrees to your use of the services. When a school opens accounts for its students, the school tells
us that it has the consent of each student’s parent or guardian.`,

  `! By ticking the agreement box when you sign up, you consent to the use of your personal data as this policy
describes. If you do not agree, please do not tick the box and do not go on. You can withdraw your consent later.`,

  `This policy does not cover what your school does with personal data outside the services, such as its own
registers and its own website. It also does not cover apps and websites of others, even where a page of ours links
to them.`,

  `This policy belongs to our Terms & Conditions. The terms say how the services may be used; this policy says how
personal data is handled. Where the two differ about personal data, this policy applies.`,

  `# 1. Our commitment and the words we use`,
  `1.1 Much of what we hold is about children. We therefore collect only what the services need, explain it in plain
words, and never sell personal data.

1.2 In this policy, these words have the following meanings:

“Account” means the access to the services that belongs to one person or one school.

“App” means the Zentrovia app for phones and tablets and its version for the browser.

“Child” means a person who is not yet 18 years old.

“Community” means the part of the services where users share posts, forums and projects.

“Consent” means a free, informed and clear agreement, given for a stated purpose, that can be withdrawn.

“Device” means the phone, tablet or computer on which you use the app.

“Guardian” means:

(a) a parent of a child; or

(b) another person who is by law responsible for a child.

“Non-personal information” means information that cannot be traced to a person, alone or together with other
information.

“Personal data” means any information about a person who can be identified by it or in connection with it.

“Profile” means the part of an account that describes its owner, such as name, picture, class and interests.

“School” means a school or another educational institution that uses the services.

“Sensitive data” means:

(a) passwords and details of payment; and

(b) information about health, biometrics and whatever else Indian law protects in the same way.

“Service provider” means a company that works for us and handles personal data only as we instruct it.

“Services” means everything we offer through the app, including news, quizzes, assessments, question banks,
newsletters and the community.

“User” means anyone who uses the services, with or without an account. “You” means the user and, for a child, also
the guardian.

1.3 We handle personal data as Indian law requires, including the Information Technology Act, 2000, the Digital
Personal Data Protection Act, 2023, and the rules made under them, as they are in force. Where a school decides what
its students’ and teachers’ data is used for, we act on the school’s instructions.`,

  `# 2. What we collect and how`,
  `2.1 Information you or your school give us. We receive it when an account is opened, when a profile is filled in,
and when someone writes to us.

What we ask for depends on the kind of account. Fields that we do not need are optional, and you can leave them
empty. The only sensitive data we ask for are your password and, from those who pay for a service, details of
payment.

(a) For a person, this is the name, e-mail address or phone number, password and, if given, a picture and interests.
For a student, it is also the school, class and section, and the name under which the school has registered the
student.

(b) For a school, this is its name, address and contact details, and the names and contact details of the people who
manage its account.

2.2 Information that arises while you use the services. This includes the articles you read and save, your answers
and results in quizzes and assessments, and what you write or upload in the community.

Posts, comments and forum entries can be seen by other users. Please do not put anything there that should stay
private, and help children to do the same.

2.3 Information from your device. This includes its type and operating system, the version of the app, a device
number made for the app, the time of use, and reports of errors.

The app keeps you signed in by storing a key on your device; in a browser it uses the browser’s storage and cookies
for this. We do not read your contacts, your messages or your exact location. The camera, your pictures and your
files are used only when you choose to add something.`,

  `# 3. How we use personal data`,
  `3.1 We use personal data only for the purposes named in this policy, and only as much of it as each purpose
needs.

3.2 These purposes are:

(a) to open accounts, to check who is signing in and to keep accounts safe;

(b) to show news, quizzes and learning material that suit a reader’s class and chosen interests;

(c) to let teachers set assessments and see how their students did;

(d) to run the community, and to remove what does not belong there;

(e) to send newsletters, notices and answers to your questions;

(f) to find and correct errors, and to make the services better; and

(g) to do what the law requires of us.

3.3 We do not use children’s personal data for advertising. No decision with serious consequences for a student is
made by a computer alone; marks and results are for teachers to judge.`,

  `# 4. Whom we share personal data with`,
  `4.1 We do not sell or rent personal data. We share it only:

(a) with the student’s or teacher’s own school, which sees the profile, the results and the activity that belong to
its account;

(b) with other users, as far as you take part in the community;

(c) with service providers, as section 13 explains;

(d) with courts, police and authorities, where the law obliges us to; and

(e) with anyone else, if you or the child’s guardian have agreed to it beforehand.

4.2 When an authority asks for personal data, we check that the request is lawful and hand over no more than it
covers. Unless the law forbids it, we tell the person or the school concerned.`,

  `# 5. If the purpose changes`,
  `5.1 We use personal data for the purpose for which it was collected, or for one that you would reasonably expect
with it. If you would like to know how a new use fits the first one, write to {email}.

5.2 If we want to use personal data for a purpose that does not fit, we first tell you which one and ask for your
consent. For a child we ask the guardian, directly or through the school. If the answer is no, the former use stays
as it was.`,

  `# 6. How we keep personal data safe`,
  `6.1 We protect personal data against loss, misuse and access by people who have no business with it. Among other
things:

(a) data is encrypted on its way between the app and our servers;

(b) passwords are stored in a form that cannot be read back;

(c) only staff who need personal data for their work can reach it, and they are bound to keep it confidential; and

(d) we keep back-up copies and check our safeguards regularly.

6.2 You can help. Choose a password that you use nowhere else, do not pass on one-time codes, and sign out on
devices that you share. We never ask for your password by phone or e-mail.

6.3 No system is perfectly safe. If personal data is lost or falls into the wrong hands, we inform the people and
schools concerned and the authorities without delay, as the law requires. We say what happened, what it may mean and
what you can do.

6.4 If you notice something that looks unsafe, or believe that someone else uses your account, please write at once
to {email}. We will then help you to secure the account.`,

  `# 7. How long we keep personal data`,
  `7.1 We keep personal data as long as the account exists and the purpose lasts, and no longer.

7.2 When you delete your account, we erase your personal data or make it anonymous, unless the law obliges us to
keep some of it.

7.3 When a school ends its use of the services, it can ask for a copy of its records. After that we erase the
accounts of its students and teachers.

7.4 Erased data can remain in back-up copies for a limited time. We do not use it there, and it disappears when the
copies are replaced.

7.5 What the law tells us to keep, such as invoices and records of security, is kept for the time that the law sets
and used for nothing else.`,

  `# 8. Your consent and your rights`,
  `8.1 Where we rely on your consent, you are free to give it or not. If you refuse, we cannot offer the parts of
the services that need the data, but the others remain open to you.

8.2 You can withdraw your consent at any time, as easily as you gave it. What was done before that remains lawful.

8.3 A guardian can use all rights in this section for a child. For an account that was opened by a school, the
school is the first to ask, since it knows the family; we help it to answer.

8.4 You have the right:

(a) to know which personal data we hold about you, what we do with it and with whom we have shared it;

(b) to have wrong or outdated data corrected, and missing data added;

(c) to have your data erased when it is no longer needed; and

(d) to name a person who may use these rights for you if you die or can no longer do so yourself.

8.5 So that nobody else obtains your data, we may ask you:

(a) to write from the e-mail address or phone number that belongs to the account; or

(b) to show that you are the guardian of the child in question.

8.6 You can correct most of your profile in the app. For everything else, write to {email}. This costs you nothing.
If you are not satisfied with our answer, you can turn to our Grievance Officer and then to the Data Protection
Board of India.`,

  `# 9. Opting out`,
  `9.1 Every newsletter and every offer that we send by e-mail tells you how to stop it.

9.2 If you no longer want us to use your personal data for one of the purposes in this policy, write to {email}.
Please tell us which account and which purpose you mean.

9.3 Some messages belong to the services themselves, such as one-time codes, notices about safety and changes to
this policy. You receive them as long as you have an account.`,

  `# 10. Children’s personal data`,
  `10.1 A child may use the services only with the consent of a guardian. Schools obtain this consent before they
open accounts for their students, keep a record of it and show it to us when we ask. A child who signs up alone
needs a guardian to agree first.

10.2 We do not follow children’s behaviour for advertising, do not direct advertising at them, and do not use their
data in a way that may harm their well-being. We use a student’s activity only for learning, for the student’s
safety and for the school’s own teaching.

10.3 A guardian can see a child’s personal data, have it corrected or erased, and withdraw consent. If we learn that
we hold a child’s data without a guardian’s consent, we close the account and erase the data.`,

  `# 11. Other applications and platforms`,
  `The services contain links to newspapers, videos and other pages that we do not run. When you open one of them,
the privacy rules of its owner apply. We choose the sources of our news with care, but we cannot answer for what
others do with personal data. If a linked page does not seem right for children, please tell us and we will look at
it.`,

  `# 12. Changes to this policy`,
  `We may change this policy when the services or the law change. The current text is always found in the app. If a
change matters to you, we tell you in the app or by e-mail before it takes effect, and we ask for a new consent
where the law requires one. If you do not agree with a change, you can delete your account before then.`,

  `# 13. Service providers`,
  `13.1 We work with service providers, who help us:

(a) to store data and run our servers;

(b) to send e-mails, text messages and notifications;

(c) to find errors and see how the app is used; and

(d) to take payments.

13.2 Each of them receives only the data that its task needs. Each is bound by contract to protect it, to use it for
nothing else and to erase it afterwards. We remain responsible to you for what they do on our behalf.`,

  `# 14. Non-personal information`,
  `14.1 We also use information that says nothing about a single person, such as how often an article was read or
how many classes took a quiz.

14.2 We may share such figures with schools and partners, or publish them. Before that we make sure that nobody can
be recognised in them, also not in a small class.

14.3 If such information is ever combined with personal data, we treat all of it as personal data.`,

  `# 15. Direct marketing`,
  `15.1 We write to adults about new services and events of ours only if they have agreed to it. We never send marketing
to children.

15.2 For this we use no more than:

(a) your name and your e-mail address or phone number; and

(b) the kind of account you have, and your school if you manage its account.

15.3 You can say no at any time, and it will make no difference to the services you use. We do not give your contact
details to others for their marketing.`,

  `# 16. Push notifications and in-app alerts`,
  `With your permission, the app sends notifications to your device, for example when the day’s quiz is ready or
your school has published a newsletter. You can turn them off in the settings of your device or browser whenever you
like. Alerts inside the app tell you about things that concern your account, such as an assessment that is due, and about
what is new in the services, such as a reading week. Neither kind is used to sell anything to children.`,

  `# 17. Data protection`,
  `17.1 We collect and use personal data lawfully, fairly and openly, and we can show how we do it.

17.2 Everyone who works with personal data at Zentrovia is trained for it. People who moderate the community are
also trained in the protection of children.

17.3 If personal data is stored or handled outside India, this happens only in countries where Indian law allows it,
and with the same protection.

17.4 Before we introduce something that uses personal data in a new way, we look at what it could mean for children
and change it where needed.`,

  `# 18. Limitation of liability`,
  `18.1 We answer for the personal data that we hold and for the service providers that we choose.

18.2 We do not answer for what you yourself make public in the community, or for what others then do with it. We do
remove it where we can when you ask us.

18.3 We do not answer for harm that arises because a password or one-time code was passed on, unless we had a part
in it.

18.4 We do not answer for failures of networks, devices or services that are outside our control, provided that we
had taken reasonable care.

18.5 Nothing in this section limits a liability that the law does not allow to be limited, or takes away a right
that the law gives to you or your child.`,

  `# 19. Grievance Officer`,
  `If you are worried about how personal data is handled, or want to complain about something in the services, our
Grievance Officer is there for you. Parents, students, teachers and schools can all turn to the officer, in English
or Hindi.

19.1 You can reach the Grievance Officer of Zentrovia by e-mail at {email}. The contact number is +91 00000 00000,
on working days from 10 a.m. to 5 p.m.

19.2 The officer confirms within 24 hours that your complaint has arrived and answers it within 15 days. Complaints
that concern the safety of a child come first. Please say what happened, when, and which account it concerns, and
send this to {email}.`,

  `# 20. Disputes, governing law and jurisdiction`,
  `20.1 Most questions can be settled by talking. If you disagree with us about this policy, please first write to
{email}.

20.2 If we have not found a solution within 30 days, either side may propose a mediator whom both accept.

20.3 This policy is governed by the laws of India.

20.4 The courts at the place of our registered office in India decide disputes about this policy, unless the law
gives you the right to go to a court nearer to you.

20.5 Your right to complain to the Data Protection Board of India or to another authority remains untouched.`,

  `# 21. Assignment`,
  `If Zentrovia or a part of it passes to another company, personal data may pass with it, because the services
could not go on otherwise. The new operator is then bound by this policy. We tell users and schools beforehand, so
that anyone who does not want this can delete the account first. You cannot pass on your own rights under this
policy, except to the person you have named under section 8.`,

  `# 22. Severability`,
  `If a court finds that a part of this policy is not valid, the rest continues to apply. The invalid part is
replaced by what the law provides and what comes closest to its purpose, always to the benefit of the protection of
personal data.`,

  `# 23. Notices`,
  `If you want to send us a notice about this policy, write to {email}. We send notices to the e-mail address or
phone number in your account, or show them in the app, so please keep these details up to date. Notices about a
student’s account that was opened by a school also go to the school.`,

  `# 24. Rights of other parties`,
  `This policy is made between you and us. Schools and guardians can rely on it for the students in their care.
Apart from them, nobody else gains rights from it, unless the law says so.`,
]);
