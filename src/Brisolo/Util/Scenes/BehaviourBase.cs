namespace Vantrel.Util;

/// <summary>What the kit's own views and tools have in common: that they are components.</summary>
public abstract class BehaviourBase : Component;
