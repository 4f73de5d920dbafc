import { getJuniorReporterPostList } from './api';
import { SchoolFeed } from './SchoolFeed';

export const JuniorReporter = () => <SchoolFeed title="Junior Reporter" getPosts={getJuniorReporterPostList} />;
