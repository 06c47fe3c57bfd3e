using System.Globalization;

namespace Vantrel.Statics;

/// <summary>The experiments that a player takes part in.</summary>
public static class ABTestKeyHelper
{
    /// <summary>Which of the two sets of prices and abilities this player's restaurants use.</summary>
    public static class StageObject
    {
        const int FirstSet = 1;
        const int NotRead = -1;

        static int _style = NotRead;

        static StageObject() => DataBase.Cleared += () => _style = NotRead;

        /// <summary>2 for the second set, anything else for the first. Settled by the first who asks.</summary>
        public static int Style => _style == NotRead ? _style = ReadStyle() : _style;

        public static int AbilityStyle => Style;

        // A switch that nobody has set is nothing to complain about: that is how the game ships.
        static int ReadStyle()
        {
            string value = RemoteConfig.AB_BALANCE.GetRemoteConfigValue();
            if (int.TryParse(value, CultureInfo.InvariantCulture, out int style))
                return style;
            if (value.Length > 0)
                Log.Error($"[ABTestKeyHelper.StageObject.Style.Get] RemoteConfig 값 을 정수로 변환할 수 없습니다. value: {value}");
            return FirstSet;
        }
    }
}
