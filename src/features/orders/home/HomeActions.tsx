import {View} from 'react-native';
import {useHasBottomTabs} from '@/runtime/remote';
import {Loader} from '@/ui/display';
import {DownloadIcon, SwapVertical} from '@/ui/icons';
import {NavbarHeight, Page} from '@/ui/page';
import {PageMenu} from '@/ui/tabs';
import {OvColors} from '@/ui/theme';
import {type SortChoice, sortMenu} from './choices';
import {targets, tracker} from './targets';

/** Downloads the manifest; a loader stands in its place while something is on its way. */
export function ManifestButton({busy, onPress}: {busy: boolean; onPress: () => void}) {
  const hasBottomTabs = useHasBottomTabs();
  if (busy) {
    return (
      <View style={{width: NavbarHeight}}>
        <Loader size="small" color={hasBottomTabs ? undefined : OvColors.White} />
      </View>
    );
  }
  return (
    <Page.NavbarIcon accessibilityLabel="Download manifest" Icon={DownloadIcon} onPress={onPress} />
  );
}

interface SortMenuProps {
  inForce: SortChoice;
  onSelect: (choice: SortChoice) => void;
}

export const SortMenu = ({inForce, onSelect}: SortMenuProps) => (
  <PageMenu
    menu={sortMenu.map(choice => ({...choice, isChosen: choice.label === inForce.label}))}
    label="Sort orders"
    MenuIcon={SwapVertical}
    onShowMenu={tracker.target(targets.SORT_MENU).show}
    onHideMenu={tracker.target(targets.SORT_MENU).hide}
    onSelect={choice => {
      tracker.target(choice.target).click();
      onSelect(choice);
    }}
  />
);
