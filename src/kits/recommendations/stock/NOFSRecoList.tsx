import {useState} from 'react';
import {ModalWrapper} from '@/ui/overlays';
import {RecoIgnore} from '../RecoIgnore';
import {RecoList, type RecoListProps} from '../RecoList';
import {NOFSCardView} from './NOFSCardView';
import {type StockInsight} from './requests.types';
import {stockInsights} from './stockInsights';
import {useStockRecoActions} from './useStockRecoActions';

const ignoreReasons = [
  'Recommended stock quantity is too low',
  'Recommended stock quantity is too high',
  'Don’t want to sell this product',
  'Product is no longer available in market',
  'Didn’t improve sales when I accepted last time',
  'Others',
];

/** How much to keep of which product, for sellers who ship from places of their own. */
export function NOFSRecoList(props: RecoListProps) {
  const stock = useStockRecoActions(props.tag, props.tracker);
  const [ignored, setIgnored] = useState<StockInsight>();
  const [isIgnoring, setIgnoring] = useState(false);
  const stopIgnoring = () => setIgnoring(false);
  return (
    <>
      <RecoList
        {...props}
        kind={stockInsights}
        actions={stock.cards}
        renderCard={(insight, isBusy) => (
          <NOFSCardView
            data={insight}
            actionInProgress={isBusy}
            onIgnore={() => {
              stock.reportIgnore(insight);
              setIgnored(insight);
              setIgnoring(true);
            }}
            onUpdateStock={() => stock.update(insight)}
            onAcceptStock={() => stock.accept(insight)}
          />
        )}
      />
      <ModalWrapper
        visible={isIgnoring}
        headerTitle="I didn’t like the recommendation because "
        onDismiss={stopIgnoring}>
        {ignored && (
          <RecoIgnore
            key={ignored.entity_id}
            id={ignored.entity_id}
            ignoreReasons={ignoreReasons}
            onCancel={stopIgnoring}
            onSubmit={reason => {
              stopIgnoring();
              stock.ignore(ignored, reason);
            }}
          />
        )}
      </ModalWrapper>
    </>
  );
}
