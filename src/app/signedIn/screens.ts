/** The screens behind the sign-in, each exported under the name of its route. */

// The dashboard
export { default as Dashboard } from '../dashboard/Dashboard';

// Markets
export { default as SearchProduct } from '@/features/markets/SearchProduct';
export { default as symbolDetail } from '@/features/product/SymbolDetail';

// Chart

// Trading

// Home and campaigns

// Signals and top movers

// Trading accounts
export { default as AccountSelection } from '@/features/accounts/AccountSelection';

// Deposits

// Withdrawals and bank accounts

// Opening a live account

// Documents, agreements and verification

// Notifications

// Profile, settings and support

// Referral programme

// Becoming a referral partner

// Rewards and events

// News and education
export { default as Filter } from '@/features/content/Filter';
