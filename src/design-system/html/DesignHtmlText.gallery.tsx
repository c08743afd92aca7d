import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Example, GalleryPart } from '../gallery/GalleryPart';
import { AppText } from '../text/AppText';
import { DesignHtmlText } from './DesignHtmlText';

const paragraphs =
  '<p>Your payment of <b>$12.50</b> is on its way.<sup>1</sup></p><br><p>Questions? <a href="tel:18005551234">Call 1-800-555-1234</a> or see our <a href="/help.html">help pages</a>.</p>';
const list =
  '<h3>Before you start</h3><ul><li>Have your card at hand, both sides of it.</li><li>Allow five minutes.</li></ul>';
const table = '<table><tr><th>Fee</th><th>Amount</th></tr><tr><td>Late payment</td><td>Up to $41</td></tr></table>';

export default observer(function DesignHtmlTextGallery() {
  const [tapped, setTapped] = useState('none so far');
  return (
    <GalleryPart title="HTML texts">
      <Example name="Paragraphs, a footnote and links">
        <DesignHtmlText html={paragraphs} onLinkTap={setTapped} />
        <AppText token="bodyText2">{`Link that was tapped: ${tapped}`}</AppText>
      </Example>
      <Example name="For dark pages" isDark>
        <DesignHtmlText html={paragraphs} token="bodyText2" />
      </Example>
      <Example name="An error">
        <DesignHtmlText html="We could not find <b>this card</b>." isError token="bodyText2" />
      </Example>
      <Example name="A heading and a list">
        <View style={styles.fullWidth}>
          <DesignHtmlText html={list} />
        </View>
      </Example>
      <Example name="A table">
        <View style={styles.fullWidth}>
          <DesignHtmlText html={table} token="bodyText2" />
        </View>
      </Example>
    </GalleryPart>
  );
});

const styles = StyleSheet.create({ fullWidth: { alignSelf: 'stretch' } });
