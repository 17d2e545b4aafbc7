/** For the `refreshControl` of a list or scroll view. */
export { RefreshControl as Refresh } from 'react-native';
