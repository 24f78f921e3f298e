export { RefreshControl as ListRefresh } from 'react-native';
