namespace Zt;

/// <summary>Whoever takes the core calls, which are listed in <see cref="CoreCalls"/>.</summary>
public interface CoreBase : IPlatformCalls;

/// <summary>Takes them over the bridge.</summary>
public sealed class CoreAndroid : AndroidCalls, CoreBase;
