/** Asks the store to show its review flow. Whether it does, and what the user says there, stays unknown. */
export { requestReview as requestStoreReview } from 'expo-store-review';
