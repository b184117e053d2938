import { emailValidator } from './emailValidator';

test.each([
  ['ann.barn@rabbits.example', true],
  ['ann+show@my-barn.farm.uk', true],
  ['änn@barn.example', true],
  ['"ann barn"@barn.example', true],
  ['ann@[10.0.0.999]', true],
  [' ann@barn.example', false],
  ['ann@barn.example\n', false],
  ['ann barn@barn.example', false],
  ['ann..barn@barn.example', false],
  ['.ann@barn.example', false],
  ['ann.@barn.example', false],
  ['ann@bob@barn.example', false],
  ['ann@barn', false],
  ['ann@barn.e', false],
  ['ann@barn.e2', false],
  ['ann@bärn.example', false],
  ['ann@[10.0.0]', false],
  ['', false],
])('%j: %s', (text, isAddress) => {
  expect(emailValidator(text)).toBe(isAddress);
});
