import { INDIA } from '@/ui/form/countries';
import { emailError, phoneError, shortTextError, TOO_SHORT } from '@/ui/form/formRules';

export const emptyEnquiry = { instituteName: '', firstName: '', lastName: '', mobile: '', email: '', message: '' };

export const enquiryErrors = (form: typeof emptyEnquiry) => ({
  instituteName: form.instituteName ? '' : 'Please enter institute name',
  firstName: shortTextError(form.firstName, { missing: 'Please enter first name', invalid: TOO_SHORT }),
  lastName: shortTextError(form.lastName, { missing: 'Please enter last name', invalid: TOO_SHORT }),
  mobile: phoneError(form.mobile, INDIA),
  email: emailError(form.email, {
    missing: 'Please enter your email ID',
    invalid: 'Please enter your valid email ID',
  }),
});
