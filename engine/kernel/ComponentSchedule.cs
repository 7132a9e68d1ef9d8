/*
 * Queues components for their per-frame and last hooks. Component.SettleEnabled adds one as it
 * becomes active, the start and update passes call it while it stays so, and Component.Destroy
 * buries it until RunLastHooks. Component.Call catches what a hook throws, so a pass goes on to
 * its end.
 */
namespace Korvane.Engine;

/// <summary>The components that want something of each frame, and those that wait for their last hooks.</summary>
static class ComponentSchedule
{
    static readonly List<Component> Starting = [];
    static readonly List<Component> Ticking = [];
    static readonly List<Component> Buried = [];

    public static void Add(Component component)
    {
        var traits = component.Traits;
        if (traits.Starts && !component.HasStarted)
            Starting.Add(component);
        if ((traits.Updates || traits.LateUpdates) && !component.IsScheduled)
        {
            component.IsScheduled = true;
            Ticking.Add(component);
        }
    }

    public static void Bury(Component component) => Buried.Add(component);

    public static void Start()
    {
        for (var i = 0; i < Starting.Count; i++)
        {
            // A component switched off and on again before its start is listed twice; HasStarted
            // stops the second call.
            if (Starting[i] is { IsActiveAndEnabled: true, HasStarted: false } component)
                component.Start();
        }
        Starting.Clear();
    }

    public static void Update()
    {
        // Clearing IsScheduled along with the removal lets Add list the component again when it is
        // re-enabled.
        Ticking.RemoveAll(static component => !(component.IsScheduled = component.IsActiveAndEnabled));
        // With the count fixed first, a component that a hook adds here waits for the next update.
        for (int i = 0, count = Ticking.Count; i < count; i++)
        {
            if (Ticking[i].Traits.Updates && IsReady(Ticking[i]))
                Ticking[i].Call(Hook.Update);
        }
    }

    public static void LateUpdate()
    {
        for (int i = 0, count = Ticking.Count; i < count; i++)
        {
            if (Ticking[i].Traits.LateUpdates && IsReady(Ticking[i]))
                Ticking[i].Call(Hook.LateUpdate);
        }
    }

    public static void RunLastHooks()
    {
        // Count is read anew each time, so whatever a last hook destroys gets its own last hooks
        // in this same pass.
        for (var i = 0; i < Buried.Count; i++)
            Buried[i].RunLastHooks();
        Buried.Clear();
    }

    static bool IsReady(Component component) => component.IsActiveAndEnabled && (component.HasStarted || !component.Traits.Starts);
}
