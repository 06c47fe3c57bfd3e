namespace Zt;

/// <summary>A class or an object on the other side of the bridge, whose methods are called by name.</summary>
public interface IJavaObject
{
    /// <summary>Arguments are texts, numbers, booleans and maps. The answer is a bool, an int, a text or nothing.</summary>
    object? Call(string method, object?[] args);
}
