import { GlobalForum } from './GlobalForum';

export const UnauthGlobalForum = () => <GlobalForum guest />;
