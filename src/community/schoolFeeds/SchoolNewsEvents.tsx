import { getSchoolNewsEventsUnauth } from './api';
import { SchoolFeed } from './SchoolFeed';

export const SchoolNewsEvents = () => <SchoolFeed title="School News & Events" getPosts={getSchoolNewsEventsUnauth} />;
