/*
 * Lets people who forgot their password, or must confirm an address, go through it with a one-time
 * code. A code is sent and its transaction id returned; the id then comes back with the code to be
 * verified, and once more with the new password. Tables map each path to the purposes it serves,
 * and one loop per step registers the routes. The codes object holds the state between the steps.
 */
import { randomInt } from 'node:crypto';
import type { Hono } from 'hono';
import type { Codes, Purpose } from './codes';
import type { People } from './people';
import { refuse, reply } from './replies';
import { readFields, required } from './requests';

/**
 * The purpose is also the account type by which people.find looks, since one address may belong to
 * accounts of several types.
 */
const sendPaths: Record<string, Purpose> = {
  '/otp/password_change_otp_send_institute': 'INSTITUTE',
  '/otp/student_password_change_otp_send': 'CANDIDATE',
  '/otp/individual_password_change_otp_send': 'INDIVIDUAL',
};

/**
 * Several purposes mean that the path takes transactions of any of them. The first decides the
 * form of the reply, so INSTITUTE must stay first where its screens ask.
 */
const resendPaths: Record<string, Purpose[]> = {
  '/otp/password_change_otp_re_send': ['INSTITUTE'],
  '/otp/student_password_change_otp_re_send': ['CANDIDATE'],
  '/otp/individual_password_change_otp_re_send': ['INDIVIDUAL', 'CONTACT'],
  '/otp/individual_signup_otp_resend': ['SIGN_UP'],
  '/otp/institute_phone_number_verify_otp_re_send': ['CONTACT'],
};

const verifyPaths: Record<string, Purpose[]> = {
  '/otp/verify': ['INSTITUTE', 'CANDIDATE', 'CONTACT'],
  '/otp/individual/signup': ['INDIVIDUAL', 'SIGN_UP'],
};

/**
 * Students have no path here: they are given a new password as soon as their code is verified.
 */
const changePaths: Record<string, Purpose> = {
  '/institute/change_password': 'INSTITUTE',
  '/individual/change_password': 'INDIVIDUAL',
};

/** One-time codes, and the new passwords they lead to. */
export function addPasswords(app: Hono, people: People, codes: Codes) {
  // The institute's screens read the transaction from a record.
  const bodyOf = (transactionId: string, purpose?: Purpose) =>
    purpose === 'INSTITUTE' ? { transactionId } : transactionId;

  for (const [path, purpose] of Object.entries(sendPaths)) {
    app.post(path, (context) => {
      const account = people.find(purpose, required(context.req.query('email'), 'email'));
      if (!account) refuse(404, 'We know no account with this email or phone number');
      return reply(context, 201, bodyOf(codes.send(account, purpose), purpose));
    });
  }

  for (const [path, purposes] of Object.entries(resendPaths)) {
    app.post(path, (context) => {
      const transactionId = required(context.req.query('transactionId'), 'transactionId');
      return reply(context, 201, bodyOf(codes.resend(transactionId, purposes), purposes[0]));
    });
  }

  for (const [path, purposes] of Object.entries(verifyPaths)) {
    app.post(path, async (context) => {
      const { otp, transactionId } = await readFields(context);
      // The path lists what it accepts, but the transaction itself tells which purpose it was for,
      // and the steps below depend on that.
      const { account, purpose } = codes.verify(
        required(transactionId, 'transactionId'),
        required(otp, 'otp'),
        purposes,
      );
      if (purpose === 'SIGN_UP') account.user.emailVerified = true;
      if (purpose === 'CANDIDATE') {
        // Yields Reading1000 to Reading9999, as the upper bound of randomInt is excluded. These 11
        // characters with a capital also meet the rule for chosen passwords.
        account.password = `Reading${randomInt(1000, 10_000)}`;
        // Comes after the new password is set, because it is handed only the account.
        codes.sendPassword(account);
      }
      return reply(context, 202);
    });
  }

  for (const [path, purpose] of Object.entries(changePaths)) {
    app.post(path, async (context) => {
      const { newPassword, transactionId } = await readFields(context);
      // The lookahead asks for a capital from A to Z anywhere, the rest for at least 8 characters:
      // "Reading1" passes, "reading12" and "Read1" do not.
      if (!/^(?=.*[A-Z]).{8,}$/.test(required(newPassword, 'newPassword'))) {
        refuse(400, 'A password needs 8 characters and an uppercase letter');
      }
      // The purpose goes along with the transaction, so that it can be held against the kind of
      // account this path is for.
      codes.changePassword(required(transactionId, 'transactionId'), purpose, required(newPassword, 'newPassword'));
      return reply(context, 202, undefined, 'Your password has been changed');
    });
  }
}
