import Svg, {Circle} from 'react-native-svg';

interface FilledCircularProgressProps {
  /** From 0 to 1. */
  progress: number;
  size: number;
  color: string;
}

const RING = 2;

/** A ring that fills like a clock. */
export function FilledCircularProgress({progress, size, color}: FilledCircularProgressProps) {
  const centre = {cx: size / 2, cy: size / 2, fill: 'none', stroke: color};
  const radius = size / 2 - RING;
  const turn = Math.PI * radius;
  return (
    <Svg width={size} height={size}>
      {/* A pen as wide as the radius fills the circle, and its dashes are slices. */}
      <Circle
        {...centre}
        r={radius / 2}
        strokeWidth={radius}
        // Of no tasks at all, no share is done: phones end the app at what is no number.
        strokeDasharray={[turn * (progress || 0), turn]}
        transform={`rotate(-90 ${size / 2} ${size / 2})`}
      />
      <Circle {...centre} r={(size - RING) / 2} strokeWidth={RING} />
    </Svg>
  );
}
