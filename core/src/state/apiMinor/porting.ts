import * as documents from '@/gateway/graphql/documents/porting';
import { apiGet, apiPost, unread } from '../requests/gatewayCalls';
import { row } from '../requests/requestRecords';

/** Numbers that come from another provider, or move to another SIM or network of ours. */
export const porting = {
  validateMsisdnForFmvnoMigrationEsim: row(
    'VALIDATE_MSISDN_FOR_FMVNO_MIGRATION_ESIM',
    { success: 'validate msisdn for fmvno migration Successfully', clearsCode: true },
    apiGet(documents.VALIDATE_MSISDN_FOR_FMVNO_MIGRATION),
  ),
  createFmvnoPortIn: row(
    'CREATE_FMVNO_PORT_IN_ESIM_MIGRATION',
    { success: 'create Fmvno PortIn migration Successfully', clearsCode: true },
    unread(apiPost(documents.CREATE_FMVNO_PORT_IN)),
  ),
  validatePortIn: row(
    'VALIDATE_PORT_IN',
    { success: 'validate Port In Successfully', clearsCode: true },
    apiPost(documents.VALIDATE_PORT_IN),
  ),
  validatePortInPac: row(
    'VALIDATE_PORT_IN_PAC',
    { success: 'validate PortIn Pac  Successfully', clearsCode: true },
    apiPost(documents.VALIDATE_PORT_IN_PAC),
  ),
  portIns: row(
    'GET_PORT_INS',
    { success: 'get PortIns Successfully', clearsCode: true },
    apiGet(documents.GET_PORT_INS),
  ),
  portInTempMsisdnCreation: row(
    'PORT_IN_TEMP_MSISDN_CREATION',
    { success: 'portIn Temp Msisdn Creation Successfully', clearsCode: true },
    apiPost(documents.PORT_IN_TEMP_MSISDN_CREATION),
  ),
};
