namespace Zt;

/// <summary>Whoever takes the advert calls, which are listed in <see cref="ADCalls"/>.</summary>
public interface ADBase : IPlatformCalls;

/// <summary>Takes them over the bridge.</summary>
public sealed class ADAndroid : AndroidCalls, ADBase;
