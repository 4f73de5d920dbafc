import { useLoad } from '@/core/api/useLoad';
import { getEnableConfigCategory } from './api';

/** The categories that a school can choose its news from. */
export const useNewsCategories = () => useLoad(['news categories'], getEnableConfigCategory);
