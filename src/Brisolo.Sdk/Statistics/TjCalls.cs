/*
 * Turns each typed statistics call into a Send with a name and the arguments in order. The quoted
 * names are what the receiver gets, so renaming a method here must not touch them. Dictionaries
 * pass through AndroidBridge.DicToMap first; the JSON calls take text that is already written, as
 * TjManager does for its own.
 */
using ValueMap = System.Collections.Generic.IReadOnlyDictionary<string, object>;

namespace Zt;

/// <summary>The statistics calls. None of them is answered.</summary>
public static class TjCalls
{
    extension(TjBase tj)
    {
        public void TJCustomEvent(string eventId) => tj.Send("TJCustomEvent", eventId);
        public void TJCustomEvent(string eventId, string label) => tj.Send("TJCustomEvent", eventId, label);
        public void TJCustomEvent(string eventId, TextMap? attributes) => tj.Send("TJCustomEvent", eventId, AndroidBridge.DicToMap(attributes));
        // Needed beside the TextMap form because IReadOnlyDictionary is not covariant in its
        // values: a dictionary of strings is no ValueMap. A bare null fits the label and both
        // maps, so it must be cast to compile.
        public void TJCustomEvent(string eventId, ValueMap? attributes) => tj.Send("TJCustomEvent", eventId, AndroidBridge.DicToMap(attributes));
        public void StartLevel(string level) => tj.Send("startLevel", level);
        public void FinishLevel(string level, string score) => tj.Send("finishLevel", level, score);
        public void FailLevel(string level, string score) => tj.Send("failLevel", level, score);
        public void onPageStart(string sid) => tj.Send("onPageStart", sid);
        public void onPageEnd(string sid) => tj.Send("onPageEnd", sid);
        public void SetTjParameter(string json) => tj.Send("setTjParameter", json);
        // Goes out as setTrackArtifact, unlike the method's own name.
        public void SetTjArtifact(string json) => tj.Send("setTrackArtifact", json);
        public void SetCommonParameter(string json) => tj.Send("setCommonParameter", json);
        public void SetALiYunUpData(string data) => tj.Send("setALiYunUpData", data);
        public void TJPay(double money, double coin, int source) => tj.Send("TJPay", money, coin, source);
        public void TJChargeResult(string tradeId) => tj.Send("TJChargeResult", tradeId);
        // Goes out as TJPayCharge, so the receiver can't tell it from a direct TjPayCharge.
        public void TjPayOnAccount(string tradeId, double money) => tj.TjPayCharge(tradeId, money);

        public void TjPayCharge(string tradeId, double money) => tj.Send("TJPayCharge", tradeId, money);

        public void TJPayAndBuy(double money, string item, int number, double price, int source) =>
            tj.Send("TJPayAndBuy", money, item, number, price, source);

        public void TJEventValue(string eventId, TextMap? attributes, int duration) =>
            tj.Send("TJEventValue", eventId, AndroidBridge.DicToMap(attributes), duration);

        public void TJEventValue(string eventId, ValueMap? attributes, int duration) =>
            tj.Send("TJEventValue", eventId, AndroidBridge.DicToMap(attributes), duration);
    }
}
