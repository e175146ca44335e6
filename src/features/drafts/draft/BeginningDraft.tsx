import {useRoute} from '@react-navigation/native';
import {useEffect, useEffectEvent, useState} from 'react';
import {serverWords, useLoadOnce} from '@/runtime/net';
import {Button} from '@/ui/buttons';
import {Failure, StateMessage} from '@/ui/display';
import {TitledPage} from '@/ui/page';
import {type DraftMode} from '../shared/requests';
import {beginDraft} from './beginDraft';
import {type NewDraft} from './requests';
import {tracker} from './targets';

interface BeginningDraftProps {
  title: string;
  mode: DraftMode;
  product: NewDraft;
  onBegun: (id: string) => void;
}

/** Before there is a draft. A link alone makes none: the seller begins it. */
export function BeginningDraft(props: BeginningDraftProps) {
  const isLinked = !!useRoute().path;
  const [isWanted, setWanted] = useState(!isLinked);
  if (isWanted) return <Begin {...props} />;
  return (
    <TitledPage
      title={props.title}
      tracker={tracker}
      foot={
        <Button fullWidth onPress={() => setWanted(true)}>
          BEGIN
        </Button>
      }>
      <StateMessage
        title="Begin a draft?"
        text="A link has brought you here. Nothing is created before you begin."
      />
    </TitledPage>
  );
}

function Begin({title, mode, product, onBegun}: BeginningDraftProps) {
  const {data, loading, error, reload} = useLoadOnce(beginDraft, mode, product);
  const id = data?.draft_id;
  const begin = useEffectEvent(onBegun);
  useEffect(() => {
    if (id) begin(String(id));
  }, [id]);
  return (
    <TitledPage title={title} tracker={tracker} request={{loading: loading || !!id}}>
      {/* An answer without an id is none. */}
      <Failure message={serverWords(error, 'The draft could not be begun.')} onRetry={reload} />
    </TitledPage>
  );
}
