import {remoteImage} from '@/ui/format';

export const picture = (file: string) => ({uri: remoteImage(file)});
