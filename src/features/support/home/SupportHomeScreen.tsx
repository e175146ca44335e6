/*
 * Lists the ticket groups with their counts and leads on to a group, the search or a new ticket.
 * The groups and their order come from the server's answer, and the status of a row travels with
 * the press to the list screen. Each way out records its click before it navigates.
 */
import {StyleSheet} from 'react-native';
import {HelpContentHandler, ModalWithHelpContent} from '@/kits/helpContent';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoad} from '@/runtime/net';
import {useAppNavigator} from '@/shell/navigation';
import {FloatingButton} from '@/ui/buttons';
import {NumberBadge} from '@/ui/display';
import {useVisibility} from '@/ui/forms';
import {AddIcon, SearchIcon} from '@/ui/icons';
import {LinkRow, ListHeader} from '@/ui/lists';
import {Page, TitledPage} from '@/ui/page';
import {Text} from '@/ui/text';
import {OvColors} from '@/ui/theme';
import {SUPPORT_TICKET_STATUS, tones} from '../shared/statuses';
import {getSupportHome} from './requests';
import {tracker} from './targets';

/** The seller's tickets by who has to act next, and the way to a new one. */
export default withScreenTracking(function SupportHome() {
  const [, {goToSupport}] = useAppNavigator();
  // The whole request goes to the page, while the rows below read only its data and are left out
  // as long as there is none.
  const home = useLoad(getSupportHome);
  // The help icon in the bar opens the help and the modal at the end closes it; both work on this
  // one flag.
  const [showsHelp, help] = useVisibility();

  const search = () => {
    tracker.target('Search').click();
    goToSupport({screen: 'SupportSearch'});
  };
  // The status serves both as the name of the click target and as the group that the list screen
  // loads and filters by, so it must stay the server's key and not the title on the row.
  const openBucket = (status: string) => {
    tracker.target(status).click();
    goToSupport({screen: 'SupportTicketList', params: {status}});
  };
  const create = () => {
    tracker.target('Create').click();
    goToSupport({screen: 'SupportSelectIssue'});
  };

  return (
    <TitledPage
      title="My Tickets"
      exit="menu"
      request={home}
      actions={
        <>
          <Page.NavbarIcon accessibilityLabel="Search" Icon={SearchIcon} onPress={search} />
          <HelpContentHandler openModal={help.show} />
        </>
      }>
      <Page.Scroll contentContainerStyle={styles.list}>
        <ListHeader>
          <ListHeader.Text>Use search to find the tickets with incident ID</ListHeader.Text>
        </ListHeader>
        {home.data?.map(({displayStatus, size}) => {
          // A missing status becomes an empty string, since it is used as key, as index for the
          // title and as route parameter. A status without a title of its own is shown as the
          // server sends it, and only PENDING_WITH_ME gets the amber badge.
          const status = displayStatus ?? '';
          return (
            <LinkRow
              key={status}
              title={SUPPORT_TICKET_STATUS[status] ?? status}
              onPress={() => openBucket(status)}>
              <NumberBadge style={status === 'PENDING_WITH_ME' && tones.amber}>{size}</NumberBadge>
            </LinkRow>
          );
        })}
      </Page.Scroll>
      <FloatingButton onPress={create}>
        <AddIcon color={OvColors.White} />
        <Text style={styles.create}>Create</Text>
      </FloatingButton>
      <ModalWithHelpContent
        isVisible={showsHelp}
        onClose={help.hide}
        id="SS"
        title="Seller Support Help"
      />
    </TitledPage>
  );
}, tracker);

const styles = StyleSheet.create({
  // The last row can be scrolled clear of the button.
  list: {padding: 0, paddingBottom: 80},
  create: {marginHorizontal: 8, color: OvColors.White, lineHeight: 24, fontWeight: '500'},
});
