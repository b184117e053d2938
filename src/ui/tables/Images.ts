import { apiBaseUri, buildSettings } from '#/platform/buildSettings';

/** Addresses of pictures that the server keeps for everybody. */
export const Images = {
  /** Stands for the photo of an animal that has none. */
  defaultPedigree: `${apiBaseUri}media/pedigree/default.jpg`,
  /** The same for a kit, or for the parent that a litter lacks. */
  defaultKit: `${apiBaseUri}media/kits/default.jpg`,
  /** The same on the cards of a pedigree tree. */
  defaultNewPedigree: `${apiBaseUri}media/pedigree/rabbit-icon.png`,
  businessHole: `${apiBaseUri}img/business_hole.png`,
  BusinessNoHole: `${apiBaseUri}img/business_nohole.png`,
  IndexHole: `${apiBaseUri}img/index_hole.png`,
  IndexNoHole: `${apiBaseUri}img/index_nohole.png`,
  PedigreeLogo: `${apiBaseUri}img/pedigree_logo.png`,
  /** Shown where a printed card has its own QR code; empty in a build that names no picture. */
  DemoQRCode: buildSettings.sampleQrPicture ?? '',
} as const;
