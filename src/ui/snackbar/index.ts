export { SnackbarHost } from './SnackbarHost';
export { showFailure, showSnackbar } from './showSnackbar';
