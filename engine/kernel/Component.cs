namespace Korvane.Engine;

/// <summary>The class is created with its scene or copy even while its object is hidden: it hides itself, or must listen.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class CreatedAtLoadAttribute : Attribute;

/// <summary>
/// Behaviour on a <see cref="Engine.Node"/>. Hooks come in the order created (once), enabled, start (once), update, late update,
/// disabled, destroyed; one that throws is logged and holds up nobody else.
/// </summary>
public abstract class Component : IDestructible
{
    List<IDisposable>? owned;
    List<Routine>? routines;

    protected Component() => Traits = ComponentTraits.Of(GetType());

    public Node Node { get; internal set; } = null!;
    public bool IsDestroyed { get; private set; }
    public bool IsCreated { get; private set; }

    /// <summary>Whether it stands between its enabled and disabled hooks: switched on, like its object and all above it.</summary>
    public bool IsActiveAndEnabled => isRunning && !IsDestroyed;

    /// <summary>The component's own switch.</summary>
    public bool Enabled
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Node?.OnComponentsChanged();
            SettleEnabled();
        }
    } = true;

    internal ComponentTraits Traits { get; }
    internal bool HasStarted { get; private set; }
    internal bool IsScheduled { get; set; }

    bool isRunning;

    /// <summary>Takes the first step at once. The routine ends when this object is hidden or destroyed.</summary>
    public Routine StartRoutine(IEnumerator steps) => Host(new Routine(steps, this));

    public void StopAllRoutines()
    {
        if (routines is not { Count: > 0 })
            return;
        foreach (var routine in routines.ToArray())
            routine.Stop();
    }

    /// <summary>Removes this component. Others see it gone at once; its last hooks run at the end of the frame.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Node.Detach(this);
        Kill();
        ComponentSchedule.Bury(this);
    }

    public override string ToString() => $"{GetType().Name} on {Node?.Path}";

    /// <summary>Its scene has been loaded, and nothing in it is created yet.</summary>
    protected virtual void OnArrived() { }

    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    protected virtual void OnStart() { }
    protected virtual void OnUpdate() { }
    protected virtual void OnLateUpdate() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }
    protected virtual void OnApplicationPause(bool isPaused) { }
    protected virtual void OnApplicationFocus(bool hasFocus) { }
    protected virtual void OnSizeChanged() { }
    protected virtual void OnChildrenChanged() { }

    internal Routine Host(Routine routine)
    {
        if (IsDestroyed || !Node.ActiveInHierarchy)
        {
            Log.Warning($"{this} is not active and cannot start a routine.");
            return Routine.Ended;
        }
        (routines ??= []).Add(routine);
        routine.Start();
        return routine;
    }

    internal void Forget(Routine routine) => routines?.Remove(routine);

    internal void Own(IDisposable disposable)
    {
        if (IsDestroyed)
        {
            disposable.Dispose();
            return;
        }
        owned ??= [];
        // A resident component arms timers for hours; those that are over must not pile up.
        if (owned.Count == owned.Capacity)
            owned.RemoveAll(static item => item is IDestructible { IsDestroyed: true });
        owned.Add(disposable);
    }

    internal void Create()
    {
        if (IsCreated || IsDestroyed)
            return;
        IsCreated = true;
        Call(Hook.Created);
    }

    /// <summary>Runs the enabled or the disabled hook if the effective state has changed.</summary>
    internal void SettleEnabled()
    {
        if (!IsCreated || IsDestroyed || isRunning == (Enabled && Node.ActiveInHierarchy))
            return;
        isRunning = !isRunning;
        if (isRunning)
            ComponentSchedule.Add(this);
        Call(isRunning ? Hook.Enabled : Hook.Disabled);
    }

    internal void Start()
    {
        HasStarted = true;
        Call(Hook.Start);
    }

    internal void MarkDestroyed() => IsDestroyed = true;

    internal void Kill()
    {
        IsDestroyed = true;
        StopAllRoutines();
        var disposables = owned;
        owned = null;
        disposables?.ForEach(static disposable => Guard.Run(disposable.Dispose, disposable));
    }

    internal void RunLastHooks()
    {
        if (isRunning)
        {
            isRunning = false;
            Call(Hook.Disabled);
        }
        if (IsCreated)
        {
            IsCreated = false;
            Call(Hook.Destroyed);
        }
    }

    internal void Call(Hook hook, bool flag = false)
    {
        try
        {
            switch (hook)
            {
                case Hook.Arrived: OnArrived(); break;
                case Hook.Created: OnCreated(); break;
                case Hook.Enabled: OnEnabled(); break;
                case Hook.Start: OnStart(); break;
                case Hook.Update: OnUpdate(); break;
                case Hook.LateUpdate: OnLateUpdate(); break;
                case Hook.Disabled: OnDisabled(); break;
                case Hook.Destroyed: OnDestroyed(); break;
                case Hook.ApplicationPause: OnApplicationPause(flag); break;
                case Hook.ApplicationFocus: OnApplicationFocus(flag); break;
                case Hook.SizeChanged: OnSizeChanged(); break;
                case Hook.ChildrenChanged: OnChildrenChanged(); break;
            }
        }
        catch (Exception exception)
        {
            Log.Error($"{this} failed in On{hook}.", exception);
        }
    }
}

enum Hook
{
    Arrived, Created, Enabled, Start, Update, LateUpdate, Disabled, Destroyed,
    ApplicationPause, ApplicationFocus, SizeChanged, ChildrenChanged,
}
