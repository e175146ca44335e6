import {View} from 'react-native';
import {DividerComponent, DottedDivider, ThinDivider} from '../../display/dividers';
import {Loader} from '../../display/Loader';
import {AvatarLoader, TextLoader} from '../../display/placeholders';
import {Text} from '../../text/Text';
import {Sample} from '../Sample';

export const LoadingPanel = () => (
  <>
    <Sample title="Loader">
      <Loader />
    </Sample>
    <Sample title="AvatarLoader, TextLoader: usual, 30 characters" inRow>
      <AvatarLoader />
      <TextLoader />
      <TextLoader chars={30} />
    </Sample>
    <Sample title="Dividers: thin, usual, dotted, dotted upright">
      <ThinDivider />
      <Text>Ordered</Text>
      <DividerComponent />
      <Text>Shipped</Text>
      <DottedDivider color="#607080" />
      <Text>Delivered</Text>
      <View style={{height: 48}}>
        <DottedDivider orientation="vertical" color="#607080" addWrapper={false} />
      </View>
    </Sample>
  </>
);
