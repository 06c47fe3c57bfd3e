/*
 * Turns each advert request into one message to the other side: Send where nothing comes back, Ask
 * where a typed answer does. Being extensions of ADBase, the methods serve ADManager as well as
 * the bridge, but where ADManager has a fitting method of its own, such as CloseAd, the compiler
 * prefers that one.
 */
namespace Zt;

/// <summary>The advert calls. Sizes and places are whole pixels.</summary>
public static class ADCalls
{
    extension(ADBase ads)
    {
        public void OpenAd(string adName) => ads.Send("openAd", adName);
        // Sends the same message as OpenYsAd but without the trailing 1: five arguments here, six
        // there.
        public void OpenAd(string adName, int width, int height, int x, int y) => ads.Send("openYsAd", adName, width, height, x, y);
        public void OpenYsAd(string adName, int width, int height, int x, int y) => ads.Send("openYsAd", adName, width, height, x, y, 1);
        public void CloseAd(string adName) => ads.Send("closeAd", adName);
        public bool IsAdReady(string adName) => ads.Ask<bool>("isAdReady", adName);
        public bool IsAdBeOpenInLevel(string adName, int level) => ads.Ask<bool>("isAdBeOpenInLevel", adName, level);
        public string GetAdPositionParam(string adName, string param) => ads.Ask<string>("getAdPositionParam", adName, param);
        public bool IsAdTypeExist(string adType) => ads.Ask<bool>("isAdTypeExist", adType);
        public int GetVideoLimitOpenNum() => ads.Ask<int>("getVideoLimitOpenNum");
        public string GetNativeData(string posName) => ads.Ask<string>("getNativeData", posName);
        public void ShowMsgAD(string posName, string rectInfo) => ads.Send("showMsgAD", posName, rectInfo);
        public void CloseMSGAD(string posName) => ads.Send("closeMSGAD", posName);
        public void SetHideAdFlag(bool isHide) => ads.Send("setHideAdFlag", isHide ? 1 : 0);
        // The flag travels as 1 or 0, so an answer other than 1 counts as false.
        public bool GetHideAdFlag() => ads.Ask<int>("getHideAdFlag") == 1;
        public void OpenAutoPos(string pos) => ads.Send("openAutoPos", pos);
        public void CloseAutoPos(string pos) => ads.Send("closeAutoPos", pos);
        public int GetBannerHeight(string pos) => ads.Ask<int>("getBannerHeight", pos);
    }
}
