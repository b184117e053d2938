import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';

import { ApiService } from '#/core/requests/ApiService';
import { buildSettings, imageHostUri, ISPRODUCTION } from '#/platform/buildSettings';
import { isBrowser } from '#/platform/device';
import type { PickedImage } from '#/platform/photoLibrary';

export type ImageFolder = 'breeders' | 'kits' | 'logo';

/** What the image host tells about a photo that it keeps. Without `secure_url` it keeps none. */
export type UploadedImage = { secure_url?: string; public_id?: string };

const { cloudName = 'development', cloudKey = '', cloudSecret = '', cloudPreset = 'photos' } = buildSettings;

/** The outside host that keeps the photos. Records hold only their addresses. */
export const ImageUploadService = {
  /** The upload address. Production builds sign it, except in browsers, which can't keep the secret. */
  async GetUploadUrl(folder: ImageFolder): Promise<string> {
    const endpoint = `${imageHostUri}v1_1/${cloudName}/image/upload`;
    if (!ISPRODUCTION || isBrowser) return `${endpoint}?upload_preset=${cloudPreset}`;
    const timestamp = Math.floor(Date.now() / 1000);
    const signed = `folder=${folder}&timestamp=${timestamp}${cloudSecret}`;
    const signature = await digestStringAsync(CryptoDigestAlgorithm.SHA1, signed);
    return `${endpoint}?api_key=${cloudKey}&timestamp=${timestamp}&signature=${signature}&folder=${folder}`;
  },

  UploadImage: (address: string, { mime, data }: Pick<PickedImage, 'mime' | 'data'>) =>
    ApiService.postRequest<UploadedImage>(address, { file: `data:${mime};base64,${data}` }),
};
