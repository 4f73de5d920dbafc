import { reloadApp } from '@/device/reloadApp';
import { ScreenFailure } from './ScreenFailure';

/** Stands in for a screen whose code a browser did not get: the connection was poor, or a newer version has replaced it. */
export const NotLoaded = () => <ScreenFailure text="This page could not be loaded." onRetry={() => reloadApp()} />;
