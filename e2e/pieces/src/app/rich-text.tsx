/*
 * Shows RichText with one of several contents, chosen by the buttons above it, and a line of text
 * right below. The contents range from ordinary product markup and plain text to scripts, blocks
 * sized by the frame and files that don't arrive. The closing line makes it visible where the rich
 * text ends.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { Button } from '@/ui/button';
import { RichText } from '@/ui/rich-text';
import { firstLevelTheme, layout } from '@/ui/theme';

/**
 * Holds what may be wider than a phone: a sentence that must not wrap and a picture of 750 pixels.
 * The link asks for the top window, not the frame it stands in.
 */
const MARKUP = `
<h2>十六升植保无人机</h2>
<p>一次装药 <b>16 升</b>，平地每小时作业 90 亩。<span style="white-space:nowrap">整机、两组电池、充电器和遥控器一同发货，开箱装上桨叶就能下地。</span></p>
<p><img src="/banners/spraying.svg" style="width:750px;height:500px"></p>
<ul><li>四角喷头，雾滴 80 至 250 微米</li><li>前后避障雷达，夜间也能作业</li></ul>
<table><tr><th>项目</th><th>参数</th></tr><tr><td>喷幅</td><td>4 至 6.5 米</td></tr><tr><td>续航</td><td>满载 9 分钟</td></tr></table>
<p>参数以 <a href="/manual" target="_top">说明书</a> 为准。</p>`;

/** Says how far its script came. */
const INTRUDER = `
<p>正在尝试</p>
<script>
  const reach = (what) => { try { return String(what()); } catch { return '够不着'; } };
  document.querySelector('p').textContent = [
    '存储' + reach(() => localStorage.length),
    '页面' + reach(() => parent.document.title),
    '地址' + reach(() => new URL('/user', document.baseURI)),
  ].join('，');
</script>`;

/**
 * Both blocks measure themselves by the viewport. In a frame 600 high they take at least 1200
 * together, and a frame grown to 1200 would make them 2400, so a height that simply follows the
 * content never settles.
 */
const FULL_HEIGHT = `
<style>.cover { min-height: 100vh }</style>
<div class="cover">封面</div><div style="height:100vh">规格</div><p>正文在封面之后。</p>`;

/** Is always a little higher than its frame. */
const FRAME_HIGH = `
<div>封面</div><p>正文在封面之后。</p>
<script>
  const fill = () => { document.querySelector('div').style.height = innerHeight + 'px' };
  addEventListener('resize', fill);
  fill();
</script>`;

/** Names files that never come. */
const WAITING = `
<link rel="stylesheet" href="http://127.0.0.1:8105/silent">
<script src="http://127.0.0.1:8105/silent"></script>
${'<p>正文不等文件。</p>'.repeat(20)}`;

/**
 * The keys are the button titles, shown in this order.
 */
const CONTENTS = {
  图文: MARKUP,
  短文: '<p>整机保修一年，电池保修六个月。</p>',
  纯文字: '整机保修一年，电池保修六个月。\n发票随货寄出。',
  外来脚本: INTRUDER,
  整屏: FULL_HEIGHT,
  追高: FRAME_HIGH,
  等文件: WAITING,
  空: '',
};

export default function RichTextPage() {
  // The same RichText stays mounted when a button is pressed and gets the new content as a prop,
  // so changing from a long text to a short one is covered too.
  const [content, setContent] = useState(MARKUP);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {Object.entries(CONTENTS).map(([name, value]) => (
        <Button key={name} onPress={() => setContent(value)} title={name} />
      ))}
      <RichText content={content} />
      <Text style={styles.end}>商品介绍到此为止</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    gap: 8,
    padding: layout.pagePadding,
    backgroundColor: firstLevelTheme.surface,
  },
  end: { paddingVertical: 20, color: firstLevelTheme.textSecondary, textAlign: 'center' },
});
