import {ThreadView} from '@/kits/conversation';
import {useAppNavigator} from '@/shell/navigation';
import {ThumbNail, ThumbnailGroup} from '@/ui/thumbnails';
import {FileRow} from '../shared/FileRow';
import {downloadFile, filesOf, pictureAddress} from './incidentFiles';
import {type Incident} from './requests.types';

/** What was written about one matter, the oldest first. */
export const Messages = ({incident}: {incident: Incident}) =>
  incident.threads?.map((thread, index) => (
    <ThreadView
      key={`${incident.referenceNumber} ${index}`}
      thread={thread}
      renderFiles={minimized => !minimized && <MessageFiles incident={incident} index={index} />}
    />
  ));

interface MessageFilesProps {
  incident: Incident;
  /** Of the message. */
  index: number;
}

function MessageFiles({incident, index}: MessageFilesProps) {
  const [, {goToTVG}] = useAppNavigator();
  const {referenceNumber} = incident;
  const files = filesOf(incident, index).map(file => ({
    file,
    name: file.fileName ?? '',
    uri: pictureAddress(file, referenceNumber),
    download: () => void downloadFile(file, referenceNumber),
  }));
  return (
    <>
      <ThumbnailGroup>
        {files.map(
          ({file, name, uri, download}) =>
            uri && (
              <ThumbNail
                key={file.id}
                url={uri}
                accessibilityLabel={name}
                onPress={() =>
                  goToTVG({
                    screen: 'TVGImagePreview',
                    params: {uri, actions: {downloadImage: download}},
                  })
                }
              />
            ),
        )}
      </ThumbnailGroup>
      {files.map(
        ({file, name, uri, download}) =>
          !uri && <FileRow key={file.id} fileName={name} size={file.size} onDownload={download} />,
      )}
    </>
  );
}
