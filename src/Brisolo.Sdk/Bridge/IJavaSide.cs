namespace Zt;

/// <summary>What lies on the other side of the bridge: the publisher's code on a phone, <see cref="StandIn"/> on a desktop.</summary>
public interface IJavaSide
{
    IJavaObject? currentActivity { get; }

    /// <summary>Null when there is no class of that name.</summary>
    IJavaObject? FindClass(string name);
}
