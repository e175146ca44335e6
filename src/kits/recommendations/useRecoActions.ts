export {
  type CardActions as RecoActions,
  closeGap,
  useCardActions as useRecoActions,
} from '@/ui/lists';
