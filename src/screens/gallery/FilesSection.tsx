import { makeAutoObservable } from 'mobx';
import { useState } from 'react';
import { Image } from 'react-native';
import { PrimaryButton } from '@/components/buttons/PrimaryButton';
import type { PickedDocument } from '@/components/documents/ChooseUploadTypeSheet';
import { ProfileUploadDocumentView } from '@/components/documents/ProfileUploadDocumentView';
import { api } from '@/core/api/Api';
import { isResponseError } from '@/core/api/apiErrors';
import { downloadFileToDevice } from '@/core/files/fileDownload';
import { choosePhoto, launchCamera, openCropper } from '@/core/files/photoPicker';
import { appState } from '@/core/session/appState';
import { signInDemo } from '@/testing/session';
import { AppText, ms } from '@/theme';
import { Sample, Samples } from './Samples';

class DocumentList {
  documents: PickedDocument[] = [];

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  get addDocumentButtons() {
    const count = this.documents.length;
    return Array(count === 0 ? 2 : count < 5 ? 1 : 0).fill(0);
  }

  addDocument(document: PickedDocument) {
    this.documents.push(document);
  }

  deleteDocument({ id }: PickedDocument) {
    this.documents = this.documents.filter((item) => item.id !== id);
  }
}

const store = new DocumentList();

export function FilesSection() {
  const [photo, setPhoto] = useState<string>();
  const [outcome, setOutcome] = useState('');

  const choose = async () => {
    const picked = await choosePhoto(false, true);
    if (picked?.type !== 'success') return;
    const cropped = await openCropper(picked.path);
    const uri = cropped ?? picked.path;
    setPhoto(uri);
    if (!appState.getString('token')) await signInDemo();
    const answer = await api.uploadAvatar({ uri, type: 'image/jpeg', name: 'avatar.jpg' });
    setOutcome(isResponseError(answer) ? 'The upload failed' : 'Uploaded');
  };
  const take = async () => setPhoto((await launchCamera())?.uri);
  const download = async () => {
    const url = `${location.origin}/favicon.svg`;
    try {
      await downloadFileToDevice({ url, fileName: 'docs/Velmora sign.svg' });
      setOutcome('Downloaded');
    } catch (error) {
      setOutcome(String(error));
    }
  };

  return (
    <Samples>
      <Sample title="Choose, crop and upload a photo">
        <PrimaryButton onPress={choose} title="Choose a photo" />
        <PrimaryButton onPress={take} title="Take a photo" type="secondary" />
        <PrimaryButton onPress={download} title="Download a file" type="secondary" />
        {photo && (
          <Image
            source={{ uri: photo }}
            style={{ width: ms(120), height: ms(120), borderRadius: ms(60) }}
          />
        )}
        <AppText accessibilityRole="alert">{outcome}</AppText>
      </Sample>
      <Sample title="Documents">
        <ProfileUploadDocumentView store={store} />
      </Sample>
    </Samples>
  );
}
