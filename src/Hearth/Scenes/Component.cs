using System.Collections;
using System.Runtime.CompilerServices;

namespace Hearth;

/// <summary>
/// A piece of behaviour on a scene object. Its callbacks come in this order: wake once, enable, start once before
/// the first frame, then frames and late frames, disable, destroy.
/// </summary>
public abstract class Component
{
    bool enabled = true;
    bool hasWoken;
    bool hasStarted;
    bool isLive;

    public SceneObject Object { get; private set; } = null!;

    public bool IsDestroyed { get; private set; }

    /// <summary>The component's own switch; it acts only while its object lives in the scene, too.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            enabled = value;
            RefreshEnabled();
        }
    }

    /// <summary>Whether the component gets frames: enabled, on an object that lives in the scene.</summary>
    public bool IsLive => isLive;

    /// <summary>Starts a routine that lives no longer than this component is live. The first step runs at once.</summary>
    public Routine StartRoutine(IEnumerator steps, [CallerArgumentExpression(nameof(steps))] string name = "") =>
        Routines.Start(this, steps, name);

    public void StopRoutine(Routine? routine) => routine?.Stop();

    /// <summary>Stops every routine of that method's name on this component.</summary>
    public void StopRoutine(string name) => Routines.Stop(this, name);

    public void StopAllRoutines() => Routines.StopAll(this);

    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Enabled = false;
        IsDestroyed = true;
        if (hasWoken)
            Guard(OnDestroy);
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
        if (hasWoken || IsDestroyed || !Object.ActiveInHierarchy)
            return;
        hasWoken = true;
        Guard(OnWake);
    }

    internal void RefreshEnabled()
    {
        bool shouldLive = enabled && hasWoken && !IsDestroyed && Object.ActiveInHierarchy;
        if (shouldLive == isLive)
            return;
        isLive = shouldLive;
        if (shouldLive)
        {
            LiveComponents.Add(this);
            Guard(OnEnable);
        }
        else
        {
            LiveComponents.Remove(this);
            Routines.StopAll(this);
            Guard(OnDisable);
        }
    }

    internal void StartIfNeeded()
    {
        if (hasStarted || !isLive)
            return;
        hasStarted = true;
        Guard(OnStart);
    }

    // Written out, since a guarded callback costs an allocation, and these run for everything in every frame.
    internal void RunFrame()
    {
        try
        {
            OnFrame();
        }
        catch (Exception failure)
        {
            Report(nameof(OnFrame), failure);
        }
    }

    internal void RunLateFrame()
    {
        try
        {
            OnLateFrame();
        }
        catch (Exception failure)
        {
            Report(nameof(OnLateFrame), failure);
        }
    }

    internal void TellFocus(bool focused) => OnFocus(focused);

    internal void TellQuit() => Guard(OnQuit);

    internal void TellTriggerEnter(Volume other) => OnTriggerEnter(other);

    internal void TellTriggerLeave(Volume other) => OnTriggerLeave(other);

    // One broken component must not take the frame, or the game, with it.
    void Guard(Action callback)
    {
        try
        {
            callback();
        }
        catch (Exception failure)
        {
            Report(callback.Method.Name, failure);
        }
    }

    void Report(string callback, Exception failure) =>
        Log.Error($"{GetType().Name} on {Object.Name}, {callback}: ", failure);
}
