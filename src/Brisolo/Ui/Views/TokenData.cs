namespace Vantrel.UIv2;

/// <summary>The class that a key in the name of a control stands for.</summary>
public sealed record TokenData(string Key = "", string ClassName = "", string Namespace = "");
