import {ComingScreen} from '@/shell/ComingScreen';

export const OrderSearch = () => <ComingScreen title="Search Orders" />;
