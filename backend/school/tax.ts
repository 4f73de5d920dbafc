import { setTimeout as wait } from 'node:timers/promises';
import type { Context, Hono } from 'hono';
import { registry } from '../data/school/registry';
import type { Attachment, Files } from '../files';
import { refuse, reply, success } from '../replies';
import { readFields, required } from '../requests';
import type { Sessions } from '../sessions';
import type { Schools } from './schools';

type TaxInformation = {
  addressLine1: string;
  addressLine2: string;
  attachment: Attachment;
  city: string;
  country: string;
  dunsNumber: string;
  gstNumber: string;
  panNumber: string;
  state: string;
  taxInfoStatus: 'PENDING' | 'APPROVED';
};

/** The tax data of schools, and the registry that confirms their numbers. */
export function addTax(app: Hono, schools: Schools, files: Files, { signedIn }: Sessions) {
  const records = new Map<string, TaxInformation>();

  async function askRegistry(gstNumber: string | undefined) {
    const number = required(gstNumber, 'gstin');
    const entry = registry[number] ?? refuse(404, 'The registry does not know this number');
    const { delay, ...known } = entry;
    if (delay) await wait(delay);
    // The number holds the tax account within it.
    return { ...known, pan: number.slice(2, 12) };
  }

  app.get('/gst/validate/get', signedIn, async (context) =>
    context.json(success(await askRegistry(context.req.query('gstin')))),
  );

  app.get('/tax-information/get', signedIn, (context) =>
    context.json(success(records.get(schools.managed(context, context.req.query('userId'), 'userId')))),
  );

  /** The address is the registry's, whatever was sent. */
  async function save(context: Context, isFirst: boolean) {
    const { userId, attachmentId, gstNumber, addressLine2 = '', dunsNumber = '' } = await readFields(context);
    const school = schools.managed(context, userId, 'userId');
    const former = records.get(school);
    if (isFirst && former) refuse(409, 'The tax information has been saved already');
    if (!isFirst && !former) refuse(404, 'No tax information has been saved yet');
    if (former && former.gstNumber !== gstNumber) refuse(409, 'The GST number cannot be changed');
    if (former?.addressLine2 && former.addressLine2 !== addressLine2) refuse(409, 'The address cannot be changed');
    const attachment = files.find(required(attachmentId, 'attachmentId'));
    const { address, pan, ...place } = await askRegistry(gstNumber);
    records.set(school, {
      ...place,
      addressLine1: address,
      addressLine2,
      attachment,
      dunsNumber,
      gstNumber: required(gstNumber, 'gstNumber'),
      panNumber: pan,
      taxInfoStatus: former?.attachment.id === attachment.id ? former.taxInfoStatus : 'PENDING',
    });
    return reply(context, isFirst ? 201 : 202, undefined, 'Your tax information has been saved');
  }
  app.post('/tax-information/save', signedIn, (context) => save(context, true));
  app.post('/tax-information/update', signedIn, (context) => save(context, false));

  return {
    approveTax() {
      for (const record of records.values()) record.taxInfoStatus = 'APPROVED';
    },
  };
}
