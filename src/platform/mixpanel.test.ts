import { forgetAnalyticsUser, startAnalytics, trackEvent } from './mixpanel';

const mockCalls: string[] = [];
jest.mock('./buildSettings', () => ({ buildSettings: { mixpanelToken: 'key' } }));
jest.mock('mixpanel-react-native', () => ({
  Mixpanel: class {
    init = async () => {};
    identify = async (id: string) => void mockCalls.push(`user ${id}`);
    getPeople = () => ({ set() {} });
    track = (name: string) => void mockCalls.push(name);
    flush() {}
    reset = () => void mockCalls.push('nobody');
  },
}));

test("after a sign-out nothing counts as the former user's", async () => {
  await startAnalytics({ id: '7', email: 'a@barn.test' });
  await trackEvent('Create kit');
  await forgetAnalyticsUser();
  await startAnalytics({ id: '8', email: 'b@barn.test' });
  await trackEvent('Update kit');
  expect(mockCalls).toEqual(['user 7', 'Create kit', 'nobody', 'user 8', 'Update kit']);
});
