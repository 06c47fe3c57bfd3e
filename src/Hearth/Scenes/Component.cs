using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>
/// A piece of behaviour on a scene object. Its callbacks come in this order: wake once, enable, start once before
/// the first frame, then frames and late frames, disable, destroy.
/// </summary>
public abstract class Component
{
    bool hasStarted;
    bool hadRoutines;

    public SceneObject Object { get; private set; } = null!;

    public bool IsDestroyed { get; private set; }

    /// <summary>The component's own switch; it acts only while its object lives in the scene, too.</summary>
    public bool Enabled
    {
        get;
        set
        {
            field = value;
            RefreshEnabled();
        }
    } = true;

    /// <summary>Whether the component gets frames: enabled, on an object that lives in the scene.</summary>
    public bool IsLive { get; private set; }

    internal bool HasWoken { get; private set; }

    /// <summary>Starts a routine, which ends when the object is switched off or destroyed. The first step runs at once.</summary>
    public Routine StartRoutine(Steps steps, [CallerArgumentExpression(nameof(steps))] string name = "")
    {
        hadRoutines = true;
        return Routines.Start(this, steps, name);
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Stops every routine of that method's name on this component.</summary>
    public void StopRoutine(string name) => Routines.Stop(this, name);

    public void StopAllRoutines()
    {
        // Things are switched on and off all the time, and most of them never had a routine.
        if (hadRoutines)
            Routines.Stop(this);
    }

    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Enabled = false;
        IsDestroyed = true;
        StopAllRoutines();
        if (HasWoken)
            Guard(static me => me.OnDestroy(), nameof(OnDestroy));
        Object.Forget(this);
    }

    protected virtual void OnWake()
    {
    }

    protected virtual void OnEnable()
    {
    }

    protected virtual void OnStart()
    {
    }

    protected virtual void OnFrame()
    {
    }

    protected virtual void OnLateFrame()
    {
    }

    protected virtual void OnDisable()
    {
    }

    protected virtual void OnDestroy()
    {
    }

    /// <summary>The game's window gained or lost the focus.</summary>
    protected virtual void OnFocus(bool focused)
    {
    }

    /// <summary>The player leaves the game.</summary>
    protected virtual void OnQuit()
    {
    }

    /// <summary>A volume began to overlap one on this object.</summary>
    protected virtual void OnTriggerEnter(Volume other)
    {
    }

    protected virtual void OnTriggerLeave(Volume other)
    {
    }

    internal void AttachTo(SceneObject thing) => Object = thing;

    internal void WakeIfNeeded()
    {
        if (HasWoken || IsDestroyed || !Object.ActiveInHierarchy)
            return;
        HasWoken = true;
        Guard(static me => me.OnWake(), nameof(OnWake));
    }

    internal void RefreshEnabled()
    {
        bool shouldLive = Enabled && HasWoken && !IsDestroyed && Object.ActiveInHierarchy;
        if (shouldLive == IsLive)
            return;
        IsLive = shouldLive;
        if (shouldLive)
        {
            LiveComponents.Add(this);
            Guard(static me => me.OnEnable(), nameof(OnEnable));
        }
        else
        {
            LiveComponents.Remove(this);
            Guard(static me => me.OnDisable(), nameof(OnDisable));
        }
    }

    /// <summary>The object was switched off.</summary>
    internal void Rest()
    {
        RefreshEnabled();
        if (!Object.ActiveInHierarchy)
            StopAllRoutines();
    }

    internal void StartIfNeeded()
    {
        if (hasStarted || !IsLive)
            return;
        hasStarted = true;
        Guard(static me => me.OnStart(), nameof(OnStart));
    }

    internal void RunFrame() => Guard(static me => me.OnFrame(), nameof(OnFrame));

    internal void RunLateFrame() => Guard(static me => me.OnLateFrame(), nameof(OnLateFrame));

    internal void TellFocus(bool focused) => Guard(static (me, focused) => me.OnFocus(focused), focused, nameof(OnFocus));

    internal void TellQuit() => Guard(static me => me.OnQuit(), nameof(OnQuit));

    internal void TellTriggerEnter(Volume other) => Guard(static (me, other) => me.OnTriggerEnter(other), other, nameof(OnTriggerEnter));

    internal void TellTriggerLeave(Volume other) => Guard(static (me, other) => me.OnTriggerLeave(other), other, nameof(OnTriggerLeave));

    void Guard(Action<Component> callback, string name) => Guard(static (me, callback) => callback(me), callback, name);

    // One broken component must not take the frame, or the game, with it.
    void Guard<T>(Action<Component, T> callback, T argument, string name)
    {
        try
        {
            callback(this, argument);
        }
        catch (Exception failure)
        {
            Log.Error($"{GetType().Name} on {Object.Name}, {name}: ", failure);
        }
    }
}
