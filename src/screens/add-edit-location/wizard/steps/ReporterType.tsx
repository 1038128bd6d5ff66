import { PlainScreen } from '@/navigation/PlainScreen';

export const ReporterType = () => <PlainScreen title="ReporterType" />;
