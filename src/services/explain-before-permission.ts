import { appKV } from '@/core/storage';
import { showAlert } from '@/platform/alert';
import { getDeviceBrand } from '@/platform/device';

/** Brands whose app stores want a permission explained before the system asks for it. */
const EXPLAINING_BRANDS = ['huawei', 'honor'];

const EXPLANATIONS = {
  camera: {
    title: '相机权限说明',
    message:
      '需要使用相机拍摄照片或视频（如作业记录、扫码、聊天发送）。授权后可在系统设置中随时关闭。',
  },
  location: {
    title: '位置权限说明',
    message:
      '需要获取您的位置信息以定位当前城市、查找附近飞手和上报作业位置。授权后可在系统设置中随时关闭。',
  },
  storage: {
    title: '存储权限说明',
    message: '需要访问相册以选择和保存图片、视频。授权后可在系统设置中随时关闭。',
  },
  microphone: {
    title: '麦克风权限说明',
    message: '需要使用麦克风录制作业视频。授权后可在系统设置中随时关闭。',
  },
  notification: {
    title: '通知权限说明',
    message: '需要发送通知以提醒您订单状态、作业进度等重要消息。授权后可在系统设置中随时关闭。',
  },
} as const;

/** Tells whether to go on and ask the system. Explains each kind until the user has agreed once. */
export async function explainBeforePermission(kind: keyof typeof EXPLANATIONS): Promise<boolean> {
  const agreedKey = `permission_explained_${kind}`;
  if (!EXPLAINING_BRANDS.includes(getDeviceBrand().toLowerCase())) return true;
  if (appKV.getString(agreedKey) === '1') return true;

  const { title, message } = EXPLANATIONS[kind];
  return new Promise((answer) => {
    const agree = () => {
      appKV.set(agreedKey, '1');
      answer(true);
    };
    showAlert(title, message, [
      { text: '拒绝', style: 'cancel', onPress: () => answer(false) },
      { text: '同意并继续', onPress: agree },
    ]);
  });
}
