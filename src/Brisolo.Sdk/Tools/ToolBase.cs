namespace Zt;

/// <summary>Whoever takes the tool calls, which are listed in <see cref="ToolCalls"/>.</summary>
public interface ToolBase : IPlatformCalls;

/// <summary>Takes them over the bridge.</summary>
public sealed class ToolAndroid : AndroidCalls, ToolBase;
