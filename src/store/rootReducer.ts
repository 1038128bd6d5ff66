import { persistReducer } from 'redux-persist';
import { persistConfig } from './persistence/persistConfig';
import { slicesReducer } from './slicesReducer';

export type RootState = ReturnType<typeof slicesReducer>;

export const rootReducer = persistReducer<RootState>(persistConfig, slicesReducer);
