/** Holds an entry of a long list. */
export { View as ListCell } from 'react-native';
