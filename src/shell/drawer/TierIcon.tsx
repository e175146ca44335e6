import {Path, Svg} from 'react-native-svg';

const colours: Record<string, string | undefined> = {
  WOOD: '#A9744F',
  BRONZE: '#CD8B4F',
  SILVER: '#C3CBD3',
  GOLD: '#FFC93C',
  PLATINUM: '#DCE7EF',
  DIAMOND: '#8FE3F7',
};

/** The badge of a seller's tier; nothing for a tier that the app doesn't know. */
export function TierIcon({tier, size = 24}: {tier: string; size?: number}) {
  const colour = colours[tier];
  if (!colour) return null;
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" aria-label={`${tier} tier`}>
      <Path
        fill={colour}
        fillRule="evenodd"
        d="M20 10a8 8 0 1 0-14 5.28V23l6-2 6 2v-7.72A7.96 7.96 0 0 0 20 10zM9.68 13.69 12 11.93l2.31 1.76-.88-2.85L15.75 9h-2.84L12 6.19 11.09 9H8.25l2.31 1.84z"
      />
    </Svg>
  );
}
