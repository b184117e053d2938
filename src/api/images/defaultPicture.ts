import { apiBaseUri } from '#/platform/buildSettings';

/** What stands for an animal without a photo. */
export const defaultPicture = `${apiBaseUri}media/breeders/default.jpg`;
