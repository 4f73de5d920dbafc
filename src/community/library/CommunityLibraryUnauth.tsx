/*
 * The way into the library for visitors: with `guest` set, a chosen community opens in the
 * visitors' screen.
 */
import { CommunityLibrary } from './CommunityLibrary';

export const CommunityLibraryUnauth = () => <CommunityLibrary guest />;
