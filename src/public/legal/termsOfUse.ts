// Text for the operator to replace: have it checked by a lawyer and against what you really offer.
import { parseLegalText } from './parseLegalText';

/**
 * Built once, when the module loads. Each entry starting with `#` is a section heading, and the
 * single entry after it holds that section's whole body. Line breaks inside the backticks belong
 * to the string, so the parser receives them even in mid-sentence. `{email}` has no dollar sign,
 * so it reaches the parser as literal text; writing `${` would make it an expression. Section
 * numbers are typed by hand: 5.2 (v) names 7, 10, 12, 14, 19 and 20 as outlasting an account, so
 * inserting a section before one of these means changing the headings, the clause numbers and that
 * list together.
 */
export const termsOfUse = parseLegalText([
  `These Terms & Conditions are an agreement between you and Zentrovia, which operates the Zentrovia app and the services
in it. “We” and “us” mean Zentrovia.`,

  `You are a user if you use the services in any way: as a school, teacher, student, parent or reader, with an
account or without one. If you are not yet 18 years old, your parent or lawful guardian accepts these terms for you
and is responsible for your use of the services.`,

  `By downloading the app or using the services, you accept these terms. If you do not agree with them, please do
not use the services.`,

  `! By using the app you acknowledge that:

(A) you have read these terms and understood them;

(B) you are allowed to accept them, because:

(I) you are at least 18 years old;

(II) your parent or guardian has accepted them for you; or

(III) you act for a school that has authorised you to do so;

(C) the services support teaching and do not replace it; and

(D) you are responsible for what you write and upload.`,

  `We may change these terms when the services or the law change. We announce a change that matters to you in the
app or by e-mail before it takes effect. If you go on using the services after that, you accept the new terms.`,

  `# 1. DEFINITIONS`,
  `“Account” means the access to the services that belongs to one person or one school.

“App” means the Zentrovia app for phones and tablets and its version for the browser.

“Content” means everything that can be read, seen or heard in the services, such as articles, questions, pictures,
posts and comments.

“Guardian” means:

(a) a parent of a person who is not yet 18 years old; or

(b) another person who is by law responsible for someone of that age.

“Privacy Policy” means our [Privacy Policy], which explains how we handle personal data and is part of these terms.

“Prohibited content” means content that:

a) is against the law;

b) shows or encourages the abuse of children, or puts a child at risk;

c) is sexual or obscene;

d) bullies, threatens or insults someone;

e) attacks people for their religion, caste, gender, disability, language or origin;

f) encourages violence, self-harm, drugs or gambling;

g) reveals someone’s personal data without permission;

h) belongs to someone else who has not agreed to its use;

i) is knowingly false or pretends to come from someone else; or

j) contains harmful software or unwanted advertising.

“School” means a school or another educational institution that uses the services.

“Services” means what we offer through the app:

(a) news and reading matter for students;

(b) quizzes;

(c) assessments and question banks;

(d) newsletters and school magazines;

(e) the community with its posts, forums and projects; and

(f) the tools with which schools manage all of this.

“User” means anyone described as a user at the beginning of these terms.`,

  `# 2. USE OF THE SERVICES`,
  `2.1 Permission. We allow you to use the services for learning, for teaching and for your own information, as long
as you keep to these terms. This permission is yours alone and cannot be passed on.

2.2 Visitors. Some parts of the services can be used without an account. These terms apply there as well.

2.3 Schools. A school decides which services its students and teachers use, and names the people who manage its
account.

2.4 Consent of guardians. Before a school opens accounts for its students, it obtains the consent of their
guardians. It keeps a record of this and shows it to us when we ask.

2.5 Teachers. Teachers see the work and the results of their students. They use them for teaching only.

2.6 Students. Students use the services under the guidance of their school or guardian.

2.7 Quizzes and assessments. Questions and answers are prepared with care, but mistakes happen. Marks are for the
school to decide.

2.8 News. We choose articles that suit young readers. They come from many publishers and do not express our opinion.

2.9 Community. What you post there can be read by others. Be as polite as you would be in a classroom.

2.10 Devices. You need a suitable device and a connection to the internet. Your network operator may charge you for
the connection.

2.11 New versions. We improve the app from time to time. An old version may stop working after we have announced it.

2.12 Interruptions. Now and then the services pause for maintenance. We try to do this outside school hours.

2.13 Fees. If a service costs money, we say so before you order it. Students never buy anything in the app without a
guardian or the school.`,

  `# 3. ACCEPTANCE OF THE TERMS`,
  `3.1 You accept these terms when you:

(a) tick the box beside them while signing up;

(b) sign in to an account that your school has opened for you; or

(c) use the services as a visitor.

3.2 Whoever accepts these terms for a school confirms that the school has authorised them to do so.

3.3 If a school has signed a contract with us, that contract applies first and these terms fill its gaps.

3.4 You can read these terms in the app at any time. Please keep a copy if you need one.`,

  `# 4. ACCOUNT REGISTRATION`,
  `4.1 Some services need an account. You can open one yourself, or your school opens it for you.

4.2 The details you give must be true and complete. Please correct them when they change.

4.3 Your account is for you alone. Keep your password and one-time codes secret, and tell us at once if you think
that someone else is using your account.

4.4 What we do with the details you give is explained in our [Privacy Policy]. A student’s account needs the consent
of a guardian, as the [Privacy Policy] describes.

4.5 We may refuse or close an account that was opened with false details or without the consent it needs.`,

  `# 5. TERM AND TERMINATION`,
  `5.1 These terms apply from your first use of the services until your account is closed or, if you have none,
until you stop using the services.

5.2 For the end of an account, the following applies:

(i) You can close your own account at any time. To do this:

(a) save what you want to keep;

(b) tell your school, if the school opened the account;

(c) delete the account in the app, if your profile offers this; or

(d) if it does not, ask us to close the account by writing to {email}.

(ii) We may suspend an account if its user seriously or repeatedly breaks these terms, or if this is needed to
protect a child. We say why, unless the law forbids it.

(iii) If you think that we have suspended your account by mistake, you can ask us to look at it again by writing to
{email}.

(iv) When a school’s contract with us ends, the accounts of its students and teachers end as well. The school can
ask for a copy of its records first.

(v) Sections 7, 10, 12, 14, 19 and 20 continue to apply after an account has ended.`,

  `# 6. USER CONDUCT`,
  `6.1 The services are made for schools, and many users are children. You agree that you will not:

(i) post, send or link to prohibited content;

(ii) bully, threaten or shame anyone;

(iii) try to meet a child whom you know only from the services;

(iv) collect or pass on other people’s personal data, or use it against our [Privacy Policy];

(v) ask a child for pictures, an address or a phone number;

(vi) pretend to be someone else, or to belong to a school that is not yours;

(vii) use another person’s account, or let others use yours;

(viii) pass on the questions of an assessment before it has ended;

(ix) let someone else, or a program, answer an assessment for you;

(x) change marks, results or records without being allowed to;

(xi) present the work of others as your own;

(xii) spread false news, or change an article so that it misleads;

(xiii) advertise, sell or collect money without our written permission;

(xiv) send the same message to many users who have not asked for it;

(xv) report posts or users without a reason;

(xvi) copy large parts of the services, by hand or by a program;

(xvii) search for weak points of the services or get around their protection;

(xviii) spread harmful software, or overload the services on purpose;

(xix) take the app apart or build a copy of it, except where the law allows this; or

(xx) help anyone else to do any of these things.

6.2 If you see something that breaks these rules, please report it in the app or tell a teacher. If a child is in
danger, call the police on 112 or Childline on 1098 first.

6.3 We may remove content that breaks these rules, and suspend the account it came from. Where the law requires it,
we inform the authorities. If the user is a student, we also inform the school.`,

  `# 7. OWNERSHIP AND RIGHTS`,
  `7.1 What is yours stays yours:

(i) You keep all rights in what you write, draw, record and upload.

(ii) You allow us to store it and to show it to those for whom you posted it, free of charge and only to run the
services. Personal data in it is handled as our [Privacy Policy] says.

(iii) This permission ends when you delete the content or your account. Copies that others have made with your
agreement may remain.

7.2 What is ours, or belongs to our partners, stays so:

(i) The app, its design and its name belong to us.

(ii) Articles, pictures and videos belong to their publishers.

(iii) The questions that we supply may be used in your school’s own lessons and assessments.

(iv) Questions that a teacher adds belong to the teacher or the school, as they have agreed between them.

(v) You may print or copy single pages for lessons, if you name the source.

(vi) Any other use needs the written permission of the owner.`,

  `# 8. FEEDBACK`,
  `We are glad to hear what you like and what you miss. If you send us an idea for the services, we may use it
without paying for it and without having to name you. Please do not send us ideas that you want to keep secret.`,

  `# 9. NO OBLIGATION TO PRE-SCREEN CONTENT`,
  `Users write most of the content in the community, and we do not read all of it before it appears. We look at what
is reported to us and remove what breaks these terms or the law. Schools can have posts of their students approved
by a teacher first, where the services offer this.`,

  `# 10. CONFIDENTIALITY`,
  `Through the services, schools and teachers learn things about students and colleagues that are not meant for
others, such as results, contact details and reports. Keep them confidential, use them only for your work at the
school, and handle personal data among them as our [Privacy Policy] requires. This also applies after you have left
the school. We treat what schools entrust to us in the same way.`,

  `# 11. DATA PROTECTION AND PRIVACY`,
  `Our [Privacy Policy] tells you which personal data we collect, why, and for how long we keep it. For students’
data, the school decides what it is used for and we act on the school’s instructions; the part of the [Privacy
Policy] about children explains what this means for guardians. If these terms and the [Privacy Policy] differ about
personal data, the policy applies.`,

  `# 12. INDEMNITY`,
  `12.1 If someone makes a claim against us because you have broken these terms or the law on purpose or through
gross carelessness, you make good the loss that this causes us. This does not apply to students who are not yet 18
years old.

12.2 We tell you about such a claim without delay, give you the chance to answer it, and do not settle it at your
cost without asking you first.`,

  `# 13. DISCLAIMERS`,
  `13.1 We run the services with care, but we cannot promise that:

(A) they are always available and free of errors;

(B) every article, question and answer is correct and up to date;

(C) what other users write is true; or

(D) using them leads to a certain mark or result.

13.2 Nothing in the services is medical, legal or financial advice. Please ask someone who is qualified to give it.

13.3 These disclaimers do not take away any right that the law gives you as a consumer.`,

  `# 14. LIMITATION OF LIABILITY`,
  `14.1 We answer without limit for harm that we cause on purpose or through gross carelessness, for injury to life
and health, and wherever the law does not allow a limit.

14.2 For personal data, we answer as the law and our [Privacy Policy] provide.

14.3 We do not answer for harm that arises because you passed on your password, or because you made something public
that the [Privacy Policy] advises you to keep private.

14.4 In all other cases, we answer only for loss that could be expected when these terms were accepted. Towards a
school, the total is limited to the fees that it paid us in the twelve months before the loss.

14.5 We do not answer for loss that you could have avoided with ordinary care, such as by keeping a copy of
important work.`,

  `# 15. REFUND POLICY`,
  `Most services cost users nothing. If a school or an adult has paid for a service that we cannot provide, or that
does not do what we promised, we put it right or return the money for the time in which it could not be used. A
service that was ordered by mistake can be cancelled within seven days, if it has not been used. Refunds go back the
way the payment came, within 14 days after we have agreed to them.`,

  `# 16. GRIEVANCE OFFICER AND CUSTOMER SUPPORT`,
  `16.1 If you want to complain about content, about another user or about us, turn to our Grievance Officer. The
officer confirms within 24 hours that your complaint has arrived and answers it within 15 days. The contact number
is in our [Privacy Policy], and the e-mail address is {email}.

16.2 If you need help with the app or your account, our customer support is there for you on working days. Never
send us your password; what we do with your message is explained in our [Privacy Policy]. Write to {email}.`,

  `# 17. WEBSITES OF OTHER PARTIES`,
  `17.1 The services link to articles, videos and other pages that we do not run. Their owners are responsible for
them, and their own terms apply there.

17.2 We choose links with young readers in mind, but pages can change. If you find one that is not suitable, please
tell us and we will look at it.`,

  `# 18. FORCE MAJEURE`,
  `Neither you nor we are responsible for a delay or failure that is caused by something nobody could prevent with
reasonable care, such as a natural disaster, an epidemic, a strike, an order of an authority or a wide failure of
power or networks. Whoever is affected tells the other side soon and carries on as soon as possible.`,

  `# 19. GOVERNING LAW AND JURISDICTION`,
  `19.1 These terms are governed by the laws of India.

19.2 Where a dispute goes to court, the courts at the place of our registered office in India decide it, unless the
law gives you the right to go to a court nearer to you.`,

  `# 20. DISPUTE RESOLUTION`,
  `20.1 Most questions can be settled by talking. If you disagree with us, please first describe the matter in a
message to {email}.

20.2 Questions about personal data follow the [Privacy Policy]. It names the officer who deals with them, and the
authority you can turn to if our answer does not satisfy you. The time limits in the [Privacy Policy] apply, and
nothing in this section shortens the rights that the [Privacy Policy] gives you.

20.3 If a dispute between a school and us has not been settled within 30 days, one arbitrator whom both sides accept
decides it under the Arbitration and Conciliation Act, 1996. The proceedings are held in English at the place of our
registered office.

20.4 Students, guardians and other consumers do not have to go to arbitration. They can always turn to a consumer
commission, a court or another authority.`,

  `# 21. MISCELLANEOUS`,
  `21.1 Whole agreement. These terms and the policies they name are the whole agreement between you and us about the
services, together with the contract of your school, if there is one.

21.2 Severability. If a part of these terms is not valid, the rest continues to apply.

21.3 No waiver. If we do not insist on a rule once, we can still do so later.

21.4 Notices. Send notices about these terms to {email}. We send ours to the e-mail address or phone number in your
account, or show them in the app.

21.5 Transfer. You cannot pass on your account. We may pass on this agreement together with the services, if the new
operator keeps to these terms and we tell you beforehand.

21.6 No partnership. Using the services does not make you our partner, employee or agent.

21.7 Language. If these terms are translated, the English text decides where the versions differ.`,
]);
