/*
 * Checks what stays of a full address once its region is left out, including names that are
 * missing or all there is.
 */
import { leaveOutRegion } from './region-text';

const HEFEI = {
  provinceName: '安徽省',
  cityName: '合肥市',
  districtName: '蜀山区',
  regionId: 1029,
};
/**
 * Province and city share a name that the address has once: after its removal the text starts with
 * 东城区, so the city is passed over.
 */
const BEIJING = { provinceName: '北京市', cityName: '北京市', districtName: '东城区', regionId: 2 };

test.each([
  ['东流路36号', '安徽省合肥市蜀山区东流路36号', HEFEI],
  ['景山前街4号', '北京市东城区景山前街4号', BEIJING],
  ['高新区创新大道1号', '安徽省合肥市高新区创新大道1号', HEFEI],
  ['安徽省合肥市蜀山区', '安徽省合肥市蜀山区', HEFEI],
  ['安徽省合肥市东流路36号', '安徽省合肥市东流路36号', { ...HEFEI, regionId: 0 }],
])('%s is left of %s', (rest, fullAddress, region) => {
  expect(leaveOutRegion(fullAddress, region)).toBe(rest);
});
