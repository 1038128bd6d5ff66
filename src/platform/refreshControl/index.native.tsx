import { RefreshControl as PlatformRefreshControl } from 'react-native';
import type { RefreshControlProps } from './types';

export const RefreshControl = (props: RefreshControlProps) => <PlatformRefreshControl {...props} />;
