export * from './cameraPermission';
export { QrView as QrCamera } from './QrView';
