import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { api } from '@/core/network/api';
import { Fetched } from '@/core/network/Fetched';
import { PrimaryButton, SecondaryButton } from '@/design-system/buttons/DesignButton';
import { Example, GalleryPart } from '@/design-system/gallery/GalleryPart';
import { printPdf } from '@/platform/printPdf';
import { saveFile } from '@/platform/saveFile';
import { FetchedPart } from '../loader/FetchedPart';
import { PdfPages } from './PdfPages';

const agreement = '<h1>Agreement</h1><p>You <b>agree</b> to what is printed here, and to nothing else.</p>';

export default observer(function PdfGallery() {
  const [letter] = useState(() => new Fetched(() => api.download('/gallery/letter')));
  return (
    <GalleryPart title="PDF">
      <Example name="PdfPages; a page that is tapped opens alone">
        <View style={styles.place}>
          <FetchedPart of={letter}>{bytes => <PdfPages bytes={bytes} />}</FetchedPart>
        </View>
      </Example>
      <Example name="saveFile, printPdf">
        <PrimaryButton onPress={() => letter.value && saveFile('letter.pdf', letter.value)}>
          Save the letter
        </PrimaryButton>
        <SecondaryButton onPress={() => printPdf(agreement)}>Print an agreement</SecondaryButton>
      </Example>
      <Example name="What is no PDF">
        <PdfPages bytes={new Uint8Array()} />
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ place: { height: 460, alignSelf: 'stretch' } });
