import {View} from 'react-native';
import Svg, {Circle} from 'react-native-svg';
import {OvColors} from '@/ui/theme';

const ring = {cx: 12, cy: 12, r: 6, fill: 'none', strokeWidth: 2};
const LENGTH = 2 * Math.PI * ring.r;

interface CircularProgressProps {
  label: string;
  /** From 0 to 100. */
  progress: number;
  size?: number;
}

/** A ring that fills as something is being sent. */
export const CircularProgress = ({label, progress, size = 24}: CircularProgressProps) => (
  <View accessible role="progressbar" aria-label={label} aria-valuenow={Math.round(progress)}>
    <Svg width={size} height={size} viewBox="0 0 24 24">
      <Circle {...ring} stroke={OvColors.Gray3} />
      <Circle
        {...ring}
        stroke={OvColors.Blue}
        strokeLinecap="round"
        strokeDasharray={[(progress / 100) * LENGTH, LENGTH]}
        transform="rotate(-90 12 12)"
      />
    </Svg>
  </View>
);
