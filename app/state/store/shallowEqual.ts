export { shallowEqual } from 'react-redux';
