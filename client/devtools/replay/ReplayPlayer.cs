/*
 * Plays a recording back by working the buttons it names. Play checks that the recording fits the
 * current top view and starts Run in a routine slot, which Stop can end early. For each log, Run
 * waits out the recorded pause, then waits for the game to come to rest, and ExecuteEventLog finds
 * view, layer and button by name. The first log that fails ends the run, and OnFinished reports
 * false; a run that completes is repeated while IsRepeat is set, and otherwise reports true.
 */
namespace Pellox.Development;

/// <summary>Presses again what was recorded, with the same pauses, but never while the game is busy.</summary>
public sealed class ReplayPlayer : Component
{
    readonly RoutineSlot runner = new();

    /// <summary>Tells whether it came to its end. A stop does not raise it.</summary>
    public LayoutEvent<bool> OnFinished { get; } = new();

    public bool IsPlaying { get; private set; }
    public bool IsRepeat { get; set; }

    static ViewDirector? Director => ComponentLocator.GetOrNull<ViewDirector>();

    public bool Play(ReplayRecord record)
    {
        if (Director?.TopView?.Name != record.StartViewName)
            return Fail($"このリプレイはTopViewが{record.StartViewName}でなければダメです");
        if (record.Logs is [])
            return Fail("リプレイできるログが1つ以上必要です");
        IsPlaying = true;
        // The logs are copied, so that clearing the recording or adding to it does not disturb a
        // run under way.
        runner.Start(this, Run([.. record.Logs]));
        return true;
    }

    public void Stop()
    {
        runner.Stop();
        IsPlaying = false;
    }

    internal static IEnumerator WaitForRest()
    {
        // A missing director or blocker counts as being at rest, so the wait cannot hang on
        // something that is not there.
        while (Director is { IsIdle: false } || ComponentLocator.GetOrNull<TapBlocker>() is { IsBlocking: true })
            yield return null;
    }

    /// <summary>
    /// Returns false so that a caller can warn and give up in one expression.
    /// </summary>
    static bool Fail(string reason)
    {
        Log.Warning($"[Aging] {reason}");
        return false;
    }

    static bool ExecuteEventLog(ReplayEventLog log)
    {
        // Of several views with the same name the last is taken, which is the topmost.
        if (Director?.AllViews.LastOrDefault(view => view.Name == log.ViewName) is not BaseView view)
            return Fail($"{log.ViewName}というViewが存在しません");
        // The back key belongs to no layer, so it is dealt with before layers and buttons are
        // searched. Its view must still exist.
        if (log.ObjectName == ReplayNames.BackKey)
        {
            Broker.Default.Publish(new BackButtonMessage());
            return true;
        }
        if (view.Layers.FirstOrDefault(layer => layer.Node.Name == log.LayerName) is not { } layer)
            return Fail($"View({log.ViewName})に{log.LayerName}というLayerが存在しません");
        if (ReplayNames.Find(log.ObjectName, layer) is not { } button)
            return Fail($"View({log.ViewName})のLayer({log.LayerName})に{log.ObjectName}というObjectが存在しません");
        // A toggle is set to its recorded state rather than clicked, so it ends up right whatever
        // it showed before. A type without an action leaves null, which fails the log below.
        Action? press = log.Type switch
        {
            ReplayEventType.ButtonClick or ReplayEventType.ButtonClickUp => button.Click,
            ReplayEventType.ButtonClickDown => button.OnClickDown.Invoke,
            ReplayEventType.ButtonClickCancel => button.OnClickCancel.Invoke,
            ReplayEventType.ToggleOn or ReplayEventType.ToggleOff => () => button.IsOn = log.Type == ReplayEventType.ToggleOn,
            _ => null,
        };
        press?.Invoke();
        return press is not null || Fail($"不明なEventType:{log.EventTypeName}");
    }

    IEnumerator Run(ReplayEventLog[] logs)
    {
        Log.Info("[Aging] リプレイ開始");
        var isSound = true;
        do
        {
            // Each round gives up a frame first, so a repeated recording without pauses still lets
            // the game go on.
            yield return null;
            // At 60 frames a second, a pause of 0.01 s makes 0.6 of a frame and is carried over;
            // another makes 1.2, and 0.02 s are waited.
            for (var (next, delay) = (0, 0f); isSound && next < logs.Length; next++)
            {
                // Pauses shorter than a frame add up until they make one.
                if ((delay += logs[next].Timer) * Time.TargetFrameRate >= 1)
                {
                    yield return Wait.Seconds(delay);
                    delay = 0;
                }
                yield return WaitForRest();
                isSound = ExecuteEventLog(logs[next]) || Fail("エラーが発生したのでリプレイを終了します");
            }
        }
        while (isSound && IsRepeat);
        // Cleared before the event is raised, because the panel sets its buttons by IsPlaying when
        // it hears of the end.
        IsPlaying = false;
        OnFinished.Invoke(isSound);
    }
}
