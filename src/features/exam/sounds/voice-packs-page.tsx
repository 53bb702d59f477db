import { ComingScreen } from '@/ui/page-frame/coming-screen';

export const VoicePacksPage = () => <ComingScreen title="语音包" />;
