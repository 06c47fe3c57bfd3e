namespace Zt;

/// <summary>Whoever takes the statistics calls, which are listed in <see cref="TjCalls"/>.</summary>
public interface TjBase : IPlatformCalls;

/// <summary>Takes them over the bridge.</summary>
public sealed class TjAndroid : AndroidCalls, TjBase;
