namespace Pellox.Development;

/// <summary>Notes what is pressed in any view. The record stays until the next recording begins.</summary>
public sealed class ReplayRecorder : Component
{
    public Node goRecordingMark = null!;

    double timer;

    public ReplayRecord ReplayRecord { get; } = new();

    public bool IsRecordEnable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            goRecordingMark.SetActive(value);
            if (!value)
                return;
            ReplayRecord.RecordStart(ComponentLocator.GetOrNull<ViewDirector>()?.TopView?.Name);
            timer = Time.Real;
        }
    }

    protected override void OnCreated() => CommonPushButton.Raising += AddLog;

    protected override void OnDestroyed() => CommonPushButton.Raising -= AddLog;

    void AddLog(CommonPushButton button, LayoutEvent raised)
    {
        if (!IsRecordEnable || ComponentLocator.GetOrNull<ViewDirector>() is not { } director)
            return;
        var type = raised == button.OnClickUp ? ReplayEventType.ButtonClickUp
            : raised == button.OnClickDown ? ReplayEventType.ButtonClickDown : ReplayEventType.ButtonClickCancel;
        foreach (var view in director.AllViews.OfType<BaseView>())
        {
            if (view.Layers.FirstOrDefault(layer => button.Node.IsAtOrBelow(layer.Node)) is not { } holder)
                continue;
            ReplayRecord.AddLog(view.Name, holder.Node.Name, ReplayNames.Of(button, holder), type, (float)(Time.Real - timer));
            timer = Time.Real;
        }
    }
}
