/*
 * Reads a switch by its key and turns its text into the type that the caller needs. Each method
 * starts from GetRemoteConfigValue, so an override goes before the row.
 */
using Vantrel.Util;

namespace Vantrel.Statics;

/// <summary>Switches as numbers: 0 where there is none.</summary>
public static partial class ExtensionMethod
{
    public static string RemoteConfigAsString(this string key) => key.GetRemoteConfigValue();

    public static int RemoteConfigAsInt(this string key) => key.GetRemoteConfigValue().IntValue(0);

    public static long RemoteConfigAsLong(this string key) => long.TryParse(key.GetRemoteConfigValue(), out long value) ? value : 0;

    public static float RemoteConfigAsFloat(this string key) => key.GetRemoteConfigValue().FloatValue(0);

    public static double RemoteConfigAsDouble(this string key) => key.GetRemoteConfigValue().DoubleValue(0);

    /// <summary>
    /// ActiveTimer takes DateTime.MinValue from here as a date that can't be read, and then keeps
    /// the event closed.
    /// </summary>
    public static DateTime RemoteConfigAsDateTime(this string key) => TimeUtil.ParseDateTime(key.GetRemoteConfigValue());
}
