/*
 * The library screen of a community for visitors: with `guest` set, opening a post leads to
 * signing in.
 */
import { CommunityDetails } from './CommunityDetails';

export const CommunityDetailsUnauth = () => <CommunityDetails guest />;
