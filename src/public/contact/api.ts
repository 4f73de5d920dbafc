import { call } from '@/core/api/call';
import { Apis } from '@/core/api/endpoints';
import type { ApiEnvelope } from '@/core/api/replies';

export type ContactRequest = {
  email: string;
  firstName: string;
  lastName: string;
  mobile: string;
  countryCode: string;
  message: string;
};

export type CallbackRequest = ContactRequest & {
  designation: string;
  instituteName: string;
  productType: 'SPRIGAL';
  type: 'SPRIGAL';
};

export const contactUs = call<[request: ContactRequest], ApiEnvelope>((request) => ({
  method: 'POST',
  url: Apis.ContactUs,
  body: request,
  credentials: true,
}));

export const sendCallbackMessage = call<[request: CallbackRequest], ApiEnvelope>((request) => ({
  method: 'POST',
  url: Apis.SendCallbackMessage,
  body: request,
  credentials: true,
}));
