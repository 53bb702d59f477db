/*
 * Tries the loading levels, with one card for each entry of LOADING_LEVELS. The full level is
 * started through useLoading and read back from useLoadingState, while the other three are
 * booleans in the state of the page. The state and the previews are looked up by level id, so a
 * new level needs an entry in both.
 */
import { useState } from 'react';
import { InlineLoading, SectionLoading, useLoading, useLoadingState } from '@/ui/loading';
import { DemoScreen } from './demo-screen';
import { LoadingLevelCard } from './loading-level-card';
import { LOADING_LEVELS, type LoadingLevel } from './loading-levels';

const TASK_A_MS = 2000;
const TASK_B_MS = 800;

export function LoadingDebugPage() {
  const { start } = useLoading();
  const { visible, activeCount } = useLoadingState();
  const [switches, setSwitches] = useState({ page: false, section: false, inline: false });
  // The full level has no switch here: its card follows the overlay itself, not the press.
  const isOn = { ...switches, full: visible };

  // The timers outlive the page on purpose: each task ends by itself.
  function startTwoTasks() {
    const taskA = start({ loadingText: '任务 A 处理中...' });
    const taskB = start({ loadingText: '任务 B 处理中...' });
    // B starts last but ends first. From 800 to 2000 ms only A is running, which shows whether
    // closing one task leaves the other's overlay alone.
    setTimeout(taskB.close, TASK_B_MS);
    setTimeout(taskA.close, TASK_A_MS);
  }

  function press(id: LoadingLevel['id']) {
    if (id === 'full') startTwoTasks();
    else setSwitches({ ...switches, [id]: !switches[id] });
  }

  const previews = {
    full: visible
      ? `全屏 Loading 已显示（${activeCount} 个任务）`
      : '点击按钮验证并发任务不会互相关闭',
    page: '点击按钮后，页面内容将被 PageLoading 替换',
    section: switches.section && <SectionLoading />,
    inline: switches.inline && <InlineLoading />,
  };
  return (
    <DemoScreen loading={switches.page} title="Loading 调试">
      {LOADING_LEVELS.map((level) => (
        <LoadingLevelCard
          isOn={isOn[level.id]}
          key={level.id}
          level={level}
          onPress={() => press(level.id)}
          preview={previews[level.id]}
        />
      ))}
    </DemoScreen>
  );
}
