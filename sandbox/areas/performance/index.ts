import {overview} from './overview';

export const performance = [overview];
