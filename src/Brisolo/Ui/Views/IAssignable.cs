namespace Vantrel.UIv2;

/// <summary>Marks a view that holds its controls in fields of its own.</summary>
public interface IAssignable;
