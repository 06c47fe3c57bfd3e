namespace Vantrel.Liftdeck.Ads;

/// <summary>Where the game asks for adverts.</summary>
public static class AdsHelper
{
    public static class RewardedVideo
    {
        /// <summary>Asks for a video. Whoever has watched it to the end is told so; otherwise nobody is told anything. No publisher shows any yet.</summary>
        public static void Show(EPlacement placement, string extInfo, Action<bool> doneCallback)
        {
        }
    }
}
