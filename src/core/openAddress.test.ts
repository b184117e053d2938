import { apiBaseUri } from '#/platform/buildSettings';
import { openExternal } from '#/platform/openExternal';

import { openAddress } from './openAddress';

jest.mock('#/platform/openExternal', () => ({ openExternal: jest.fn() }));

test.each<[string, boolean]>([
  ['https://host/help?a=b:c', true],
  ['MAILTO:a@b.example', true],
  ['www.host.example/a:b', true],
  ['javascript:alert(1)', false],
  ['https://feed.example/heu%E4/100%', true],
  [apiBaseUri + '%41dmin%2fkits/57/died', false],
  ['java\nscript:alert(1)', false],
  ['intent://scan/#Intent;end', false],
  ['file:///data/x', false],
  [`${apiBaseUri}p/k/57`, true],
  [`${apiBaseUri}admin/kits/57/died`, false],
  [`${apiBaseUri}p/../%61dmin%2Fkits/57/died`, false],
  [apiBaseUri.replace('://', '://me@') + 'ADMIN\\kits/57/died', false],
])('%j', async (address, isOpened) => {
  const open = jest.mocked(openExternal).mockReset();
  const onFail = jest.fn();
  await openAddress(address, onFail);
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  expect(onFail).toHaveBeenCalledTimes(isOpened ? 0 : 1);
});
