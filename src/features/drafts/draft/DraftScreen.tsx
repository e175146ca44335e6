import {useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {NEW_LISTING} from '@/kits/addListing';
import {type ListingsScreens, type ScreenProps} from '@/routes';
import {withScreenTracking} from '@/runtime/analytics';
import {useLoadOnce} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {StateMessage} from '@/ui/display';
import {TitledPage} from '@/ui/page';
import {type DraftMode, type NewDraft} from '../shared/requests';
import {beginDraft} from './beginDraft';
import {DraftForm} from './DraftForm';
import {tracker} from './targets';

const titleOf = (mode: DraftMode) => (mode === 'EDIT_OSN' ? 'Edit Your Listing' : NEW_LISTING);

interface BeginningProps {
  title: string;
  mode: DraftMode;
  product: NewDraft;
  onBegun: (id: string) => void;
}

/** Has the server make the draft. */
function Beginning({title, mode, product, onBegun}: BeginningProps) {
  const request = useLoadOnce(beginDraft, mode, product);
  const id = request.data?.draft_id;
  const begin = useEffectEvent(onBegun);
  useEffect(() => {
    if (id) begin(String(id));
  }, [id]);
  // An answer without an id is none.
  const {loading, error, reload} = request;
  return (
    <TitledPage
      title={title}
      tracker={tracker}
      request={{loading: loading || !!id, error: error ?? true, reload}}
    />
  );
}

/** A link alone makes no draft: the seller begins it. */
const BeforeBeginning = ({title, onBegin}: {title: string; onBegin: () => void}) => (
  <TitledPage
    title={title}
    tracker={tracker}
    foot={
      <Button fullWidth onPress={onBegin}>
        BEGIN
      </Button>
    }>
    <StateMessage
      title="Begin a draft?"
      text="A link has brought you here. Nothing is created before you begin."
    />
  </TitledPage>
);

/**
 * The way of a product, or of a change to it, to the quality check. Once there is a draft its id stands
 * among the parameters: no second one is made when the form can't be loaded, or the page is.
 */
function DraftScreenContent({route}: ScreenProps<ListingsScreens['Draft']>) {
  const navigation = useNavigation();
  const isLinked = !!useRoute().path;
  const [isWanted, setWanted] = useState(!isLinked);
  const {mode = 'EDIT', id, ...visit} = route.params ?? {};
  const title = titleOf(mode);
  if (id) return <DraftForm key={id} title={title} mode={mode} id={id} {...visit} />;
  if (!isWanted) return <BeforeBeginning title={title} onBegin={() => setWanted(true)} />;
  const {vertical, brand, osn, skuID} = visit;
  return (
    <Beginning
      title={title}
      mode={mode}
      product={{vertical, brand, osn, skuID}}
      onBegun={begun => navigation.setParams({id: begun} as never)}
    />
  );
}

export const DraftScreen = withScreenTracking(DraftScreenContent, tracker);
