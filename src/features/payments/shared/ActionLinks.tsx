import {deeplinkOpener} from '@/runtime/links';
import {type Optional} from '@/runtime/net';
import {LinkText} from '@/ui/text';

interface ActionLinksProps {
  actions?: readonly (Optional<{action_text: string; action_link: string}> | null)[] | null;
  onOpen: () => void;
}

/** Where the server leads on from a transaction. */
export const ActionLinks = ({actions, onOpen}: ActionLinksProps) =>
  actions?.map((action, position) =>
    action?.action_text ? (
      <LinkText
        key={position}
        style={{alignSelf: 'flex-end', paddingVertical: 4}}
        onPress={() => {
          if (!action.action_link) return;
          onOpen();
          void deeplinkOpener({deeplink: action.action_link});
        }}>
        {action.action_text}
      </LinkText>
    ) : null,
  );
