import { showAlert } from '#/platform/alert';
import { askForRating } from '#/platform/storeReview';
import { AppReviewAlert } from './AppReviewAlert';
import { getReview, reviewState } from './reviewState';

const mockDevice = { isAndroid: true };

jest.mock('#/platform/device', () => ({
  get isAndroid() {
    return mockDevice.isAndroid;
  },
}));
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/storeReview', () => ({ askForRating: jest.fn() }));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await reviewState.write({
    breeder: { breederCount: 3 },
    litter: { litterCount: 0 },
    breed: { breedCount: 0 },
  });
});
afterEach(() => jest.useRealTimers());

test('Android asks first, and goes to the store page; a failure is not taken for a rating', async () => {
  mockDevice.isAndroid = true;
  AppReviewAlert.show();
  await jest.advanceTimersByTimeAsync(1900);
  expect(showAlert).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  const alert = jest.mocked(showAlert).mock.calls[0]![0];
  expect(alert.cancelable).toBe(false);
  const rate = alert.buttons?.find((button) => button.text === 'Rate');
  for (const isRated of [false, true]) {
    jest.mocked(askForRating).mockResolvedValue(isRated);
    rate?.onPress?.();
    await jest.advanceTimersByTimeAsync(10);
    expect((await getReview())?.success ?? false).toBe(isRated);
  }
  expect(askForRating).toHaveBeenLastCalledWith({ inApp: false });
});

test('elsewhere the system asks by itself', async () => {
  mockDevice.isAndroid = false;
  jest.mocked(askForRating).mockResolvedValue(true);
  AppReviewAlert.show();
  await jest.advanceTimersByTimeAsync(2100);
  expect(showAlert).not.toHaveBeenCalled();
  expect(askForRating).toHaveBeenCalledWith({ inApp: true });
  expect((await getReview())?.success).toBe(true);
});
