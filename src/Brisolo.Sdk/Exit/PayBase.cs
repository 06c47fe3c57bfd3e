namespace Zt;

/// <summary>Whoever takes the exit and market calls, which are listed in <see cref="PayCalls"/>.</summary>
public interface PayBase : IPlatformCalls;

/// <summary>Takes them over the bridge.</summary>
public sealed class PayAndroid : AndroidCalls, PayBase;
