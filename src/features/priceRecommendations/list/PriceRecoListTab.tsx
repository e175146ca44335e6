import {useGQLQuery} from '@/runtime/graphql';
import {Failure, Loader} from '@/ui/display';
import {PriceRecos, type PriceRecosProps} from './PriceRecos';
import {GET_INSIGHT_BUCKETS} from './requests';
import {getProductView, getStrategies} from './strategies';

type PriceRecoListTabProps = Omit<PriceRecosProps, 'strategies' | 'valueTagConfig'>;

/** The recommended prices for one group of products, once it is known by which strategies there are some. */
export function PriceRecoListTab(props: PriceRecoListTabProps) {
  const [{data, error}, {fetch}] = useGQLQuery(GET_INSIGHT_BUCKETS, {
    variables: getProductView(props.tag),
  });
  if (data) {
    return (
      <PriceRecos
        {...props}
        strategies={getStrategies(data)}
        valueTagConfig={data.metrics_fetchPriceRecoConfig?.valueTagsMeta ?? undefined}
      />
    );
  }
  return error ? <Failure onRetry={() => void fetch()} /> : <Loader />;
}
