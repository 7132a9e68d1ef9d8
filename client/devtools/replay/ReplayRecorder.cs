/*
 * Turns button presses and back keys into entries of one ReplayRecord while IsRecordEnable is on.
 * Both static events are subscribed for the component's whole life, so the handlers check the flag
 * themselves. Each entry passes through Append, which stores the time since the previous entry.
 */
namespace Pellox.Development;

/// <summary>Notes what is pressed in any view. The record stays until the next recording begins.</summary>
public sealed class ReplayRecorder : Component
{
    public Node goRecordingMark = null!;

    double timer;
    /// <summary>
    /// Kept up to date even while not recording; -1 stands for no back key so far.
    /// </summary>
    long backKeyFrame = -1;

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

    protected override void OnCreated()
    {
        CommonPushButton.Raising += AddLog;
        BackKeyHandler.PassingToScreen += AddBackKey;
    }

    /// <summary>
    /// Static events would otherwise keep calling the destroyed recorder.
    /// </summary>
    protected override void OnDestroyed()
    {
        CommonPushButton.Raising -= AddLog;
        BackKeyHandler.PassingToScreen -= AddBackKey;
    }

    void AddBackKey(IView view)
    {
        backKeyFrame = Time.Frame;
        if (IsRecordEnable)
            Append(view.Name, "", ReplayNames.BackKey, ReplayEventType.ButtonClick);
    }

    void AddLog(CommonPushButton button, LayoutEvent raised)
    {
        // What the back key presses, it will press again in the replay.
        if (!IsRecordEnable || Time.Frame == backKeyFrame || ComponentLocator.GetOrNull<ViewDirector>() is not { } director)
            return;
        var type = raised == button.OnClickUp ? ReplayEventType.ButtonClickUp
            : raised == button.OnClickDown ? ReplayEventType.ButtonClickDown : ReplayEventType.ButtonClickCancel;
        // A button below layers of several views gets one entry per view, under the first matching
        // layer of each.
        foreach (var view in director.AllViews.OfType<BaseView>())
        {
            if (view.Layers.FirstOrDefault(layer => button.Node.IsAtOrBelow(layer.Node)) is { } holder)
                Append(view.Name, holder.Node.Name, ReplayNames.Of(button, holder), type);
        }
    }

    void Append(string viewName, string layerName, string objectName, ReplayEventType type)
    {
        // Presses 2 s and 3.5 s after the start are stored as 2 and 1.5. The subtraction is done
        // in double, and only the small difference becomes a float.
        ReplayRecord.AddLog(viewName, layerName, objectName, type, (float)(Time.Real - timer));
        timer = Time.Real;
    }
}
