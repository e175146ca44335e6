export {OnboardingStatusCard} from './OnboardingStatusCard';
