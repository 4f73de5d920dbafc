import { ForumView } from './ForumView';

/** One forum for a visitor: what needs an account leads to the sign-in. */
export const UnauthForumView = () => <ForumView guest />;
