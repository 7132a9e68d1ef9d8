namespace Pellox.Views;

/// <summary>
/// A view that lives beside the stack, like the global menu. It shows itself at the start of a transition into a view that wants it,
/// hides at the end of one into a view that does not, and repeats every transition message for each of its layers.
/// </summary>
public sealed class ResidentView(string name) : View(name)
{
    bool isVisible;
    bool isFirst = true;

    public override bool IsResident => true;

    public bool IsNextVisibled(IView? toView) => (toView as View)?.IndexEntry?.HideViewNames?.Contains(Name) != true;

    public override void OnTransitionEnter(int id, IView fromView, IView toView, Properties? properties, ViewOperationType operation)
    {
        ApplyVisibility(toView, dueNow: true);
        foreach (var _ in Layers)
            Broker.Default.Publish(new TransitionEnter(id, fromView as BaseView, toView as BaseView, operation));
    }

    public override void OnTransitionExit(int id, IView fromView, IView toView, Properties? properties, ViewOperationType operation)
    {
        ApplyVisibility(toView, dueNow: false);
        foreach (var _ in Layers)
            Broker.Default.Publish(new TransitionExit(id, fromView as BaseView, toView as BaseView, operation));
    }

    void ApplyVisibility(IView toView, bool dueNow)
    {
        var wanted = IsNextVisibled(toView);
        if (wanted == isVisible || (wanted != dueNow && !isFirst))
            return;
        (isVisible, isFirst) = (wanted, false);
        SetVisibled(wanted);
    }
}
