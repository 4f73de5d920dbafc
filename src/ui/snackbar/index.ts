export { SnackbarHost } from './SnackbarHost';
export { showSnackbar } from './showSnackbar';
