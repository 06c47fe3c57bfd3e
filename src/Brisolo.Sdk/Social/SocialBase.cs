namespace Zt;

/// <summary>Whoever takes the social calls, which are listed in <see cref="SocialCalls"/>.</summary>
public interface SocialBase : IPlatformCalls;

/// <summary>Takes them over the bridge.</summary>
public sealed class SocialAndroid : AndroidCalls, SocialBase;
