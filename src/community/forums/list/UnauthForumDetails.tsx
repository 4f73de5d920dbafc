import { ForumDetails } from './ForumDetails';

export const UnauthForumDetails = () => <ForumDetails guest />;
