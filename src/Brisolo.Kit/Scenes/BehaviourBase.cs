namespace Vantrel.Util;

/// <summary>The base of the kit's own views and tools. It adds nothing to a component.</summary>
public abstract class BehaviourBase : Component;
