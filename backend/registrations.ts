/*
 * Signs up an individual: checks what was sent, clears unverified accounts that hold the same
 * email or number, and stores a new account with its profile. The reply carries a session for the
 * new user and the transaction id of the code just sent. The order matters, since nothing is
 * removed or stored until the last refusal has been passed.
 */
import { randomUUID } from 'node:crypto';
import type { Hono } from 'hono';
import type { Codes } from './codes';
import { nobody } from './data/accounts';
import type { People } from './people';
import { refuse, reply } from './replies';
import { checkPerson, readFields, required } from './requests';
import type { Sessions } from './sessions';

export function addRegistrations(app: Hono, people: People, codes: Codes, sessions: Sessions) {
  app.post('/individual/signup', async (context) => {
    const sent = await readFields(context);
    checkPerson(sent);
    // With the calling code 91 the mobile number is enough; with others an email is needed too.
    if (sent.countryCode !== '91') required(sent.email, 'email');
    const password = required(sent.password, 'password');
    if (!/^(?=.*[A-Z]).{5,}$/.test(password)) refuse(400, 'A password needs 5 characters and an uppercase letter');

    const mobile = required(sent.mobile, 'mobile');
    // The email and the number may lead to two different accounts. One verified holder is enough
    // to refuse; otherwise both are removed.
    const holders = [sent.email ?? '', mobile].map((address) => people.find('INDIVIDUAL', address));
    if (holders.some((holder) => holder?.user.emailVerified)) {
      refuse(409, 'This email or phone number is already registered');
    }
    // Whoever never entered a code does not keep the address from its owner.
    people.accounts = people.accounts.filter((account) => !holders.includes(account));

    const id = randomUUID();
    const name = `${sent.firstName} ${sent.lastName}`.trim().replace(/\s+/g, ' ');
    // The start of the id in `customUrl` tells people of the same name apart, as in
    // 'asha-rao-3f2a'.
    const profile = {
      type: 'INDIVIDUAL',
      id,
      userId: id,
      customUrl: `${name.toLowerCase().replaceAll(' ', '-')}-${id.slice(0, 4)}`,
      name,
      username: name,
      firstName: sent.firstName,
      lastName: sent.lastName,
      countryCode: sent.countryCode,
      email: sent.email || undefined,
      mobile,
      profileCompleted: false,
    };
    const account = { password, user: { ...profile, emailVerified: false, authToken: randomUUID() } };
    people.accounts.push(account);
    // `nobody` fills in the fields that `profile` does not set.
    people.profiles.individual.push({ ...nobody, ...profile });

    context.header('authorization', sessions.start(id));
    // The password lies beside `user`, not in it, and so stays out of the reply. JSON leaves out
    // `type` because it is undefined.
    return reply(context, 201, { ...account.user, type: undefined, transactionId: codes.send(account, 'SIGN_UP') });
  });
}
