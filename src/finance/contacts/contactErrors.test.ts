import { contactErrors } from './contactErrors';

const tooShort = 'The phone must be at least 6 characters.';
const special = 'phone number can not allowed special characters (-_,@/ etc...).';
const noAddress = 'Please enter a valid email address';

test.each([
  ['', '', undefined, undefined],
  ['ada@barn', '12345', noAddress, tooShort],
  ['ada@barn.org', '  12345  ', undefined, tooShort],
  ['ada@barn.org', '123-456', undefined, special],
  ['ada@barn.org', '+1 (563) 555 0110', undefined, undefined],
])('%j and %j', (email, phone, emailError, phoneError) => {
  const errors = contactErrors({ email, phone });
  expect([errors.email, errors.phone]).toEqual([emailError, phoneError]);
});
