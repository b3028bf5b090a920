/*
 * Builds the Korean strategy from two-syllable family names and a list of ordinary words.
 */
import { wordSet } from '../../word-set';
import { createSpacelessStrategy } from '../create-spaceless-strategy';

/**
 * The lookahead demands a further character, so 남궁민수 gives 남궁 but 남궁 alone gives no match.
 */
export const korean = createSpacelessStrategy({
  language: 'ko',
  familyName: /^(?:남궁|황보|제갈|사공|선우|독고|서문|동방)(?=.)/u,
  neverNames: wordSet(`
    사랑 아름 하나 현지 우주 수정 제이 하늘 인제 한국 서울 부산 대구 인천 광주 대전 울산 경기 강원 충북 충남 전북 전남 경북 경남 제주 이용 이상 이하 이후 이전 이사 이유 정보 정도 정말 정상 전체 전화
    전문 조사 조건 조직 주소 주문 주의 주요 지원 지역 지급 최고 최근 최대 최소 안전 안내 안정 신청 신고 신용 신규 고객 고유 고용 장애 장소 장비 유지 유일 유사 성명 성별 성인 임신 임시 임명 오늘 오전
    오후 문서 문제 문의 문화 배송 배상 백신 백만 강제 강조 강의 나라 노력 노동 민사 민법 변호 변경 서류 서명 서비스 선고 선택 소송 소유 수원 세종
  `),
});
