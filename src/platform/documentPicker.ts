import {getDocumentAsync} from 'expo-document-picker';

export interface PickedDocument {
  uri: string;
  name: string;
  /** In bytes. */
  size: number;
  /** Media type. */
  type: string;
}

/**
 * Lets the seller choose among the phone's documents: one or several, or none by backing out. Gives
 * copies in the app's own cache: the picked ones may be lent for a moment only.
 */
export async function pickDocuments(
  multiple: boolean,
  mediaTypes: string | string[] = '*/*',
): Promise<PickedDocument[]> {
  const {assets} = await getDocumentAsync({
    multiple,
    type: mediaTypes,
    copyToCacheDirectory: true,
    base64: false,
  });
  return (assets ?? []).map(
    ({uri, name, size = 0, mimeType: type = 'application/octet-stream'}) => ({
      uri,
      name,
      size,
      type,
    }),
  );
}
