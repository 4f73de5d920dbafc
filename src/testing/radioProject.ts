import { readProjects } from '@/core/records/projects';
import { createProjects } from '../../backend/community/seedProjects';

/** A running project of Riverbend School, as the app reads it from a list. */
export const radioProject = (() => {
  const found = readProjects(createProjects(Date.now())).find(({ title }) => title === 'Radio Riverbend');
  if (!found) throw new Error('There is no such project');
  return found;
})();
