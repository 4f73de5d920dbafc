// A browser has no safer place than its own storage.
export { storage as secureStorage } from './storage';
