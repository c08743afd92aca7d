/** Who answers `encryption.*`. */
export { nativeHost as encryptionHost } from './nativeHost';
