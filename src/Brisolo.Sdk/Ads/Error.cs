namespace Zt;

/// <summary>Why an advert failed. Advert networks spell the code in two ways.</summary>
public sealed class Error : JsonRecord
{
    public string errMsg = "";
    public string errCode = "";
    public string err_code = "";

    public string GetErrMsg() => errMsg;

    public string GetErrCode() => string.IsNullOrEmpty(err_code) ? errCode : err_code;
}
