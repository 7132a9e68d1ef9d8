/*
 * Pauses a sequence until time has passed, the view is ready, or a message arrives. Readiness is
 * polled each frame with taps held and limited patience, while messages are awaited through Hear
 * with a test for when hope is lost. Where the expected view or part is missing, the event logs it
 * and ends, and the sequence goes on.
 */
using Korvane.Common;
using Korvane.Town.Archive;
using Korvane.Town.Gacha;
using Korvane.Town.Gacha.Messages;

namespace Korvane.Tutorial.Sequences.Events;

// Waiting for something on the screen.
public sealed class Wait : BaseEvent
{
    public float timer;

    public override IEnumerator OnDoing()
    {
        HoldTaps();
        yield return Engine.Wait.Seconds(timer, Clock.Unscaled);
    }
}

/// <summary>Holds taps until the view on top is ready. One whose first request has failed never is, and ends the sequence.</summary>
public abstract class WaitForReadiness : BaseEvent
{
    /// <summary>
    /// Counts only frames in which the game is not waiting for something else.
    /// </summary>
    const float PatienceSeconds = 6;

    protected static IEnumerator Until(Func<bool> isReady)
    {
        HoldTaps();
        for (var quietSeconds = 0f; !isReady();)
        {
            // The count pauses while IsWaiting and is not reset: 4 quiet seconds, 10 of waiting
            // and a little over 2 more quiet ones exceed 6. The message makes the manager stop
            // this routine, which is what ends the loop.
            if (!TutorialEventList.IsWaiting && (quietSeconds += Time.UnscaledDelta) > PatienceSeconds)
                Publish(new TutorialSequenceStuckMessage());
            yield return null;
        }
    }
}

public sealed class WaitOpenDialog : WaitForReadiness
{
    /// <summary>Empty for the view's first.</summary>
    public string dialogName = "";

    public override IEnumerator OnDoing()
    {
        // Inactive nodes are searched too, since the dialog may not be showing yet. It is looked
        // up once, and then only its state is polled.
        var dialog = (ViewDirector.Current.TopView as BaseView)?.Layers
            .SelectMany(layer => layer.Node.GetAllBelow<CommonUniqueDialog>(includeInactive: true))
            .FirstOrDefault(each => dialogName is "" || each.Node.Name == dialogName);
        if (dialog is null)
            Log.Warning($"{ViewDirector.Current.TopView?.Name}でCommonUniqueDialogが見つかりません");
        else
            yield return Until(() => dialog.DialogState == DialogState.Opened);
    }
}

public sealed class WaitGachaValid : WaitForReadiness
{
    public override IEnumerator OnDoing()
    {
        if (Expect<TownGachaTopProperties>() is { } gacha)
            yield return Until(() => gacha.IsGachaValidState);
    }
}

public sealed class WaitArchiveAnimation : WaitForReadiness
{
    public override IEnumerator OnDoing()
    {
        if ((ViewDirector.Current.TopView as BaseView)?.GetLayerComponentOrNull<TownArchiveMemberLayer>() is { } page)
            yield return Until(() => page.IsAnimationCompleted);
        else
            Log.Error("TownArchiveMemberLayerではないです");
    }
}

public sealed class WaitGachaEffect : BaseEvent
{
    public override IEnumerator OnDoing()
    {
        // The properties are kept for the test below. A missing result alone is not hopeless:
        // while IsWaiting is true it may still come.
        if (Expect<TownGachaTopProperties>() is not { } gacha)
            yield break;

        // At rest without a result, the call has failed.
        yield return Hear<FinishResultEffectMessage>(
            Broker.Default, isHopeless: () => WaitGachaTop.HasLeftGacha || !(gacha.IsGachaExecuted || TutorialEventList.IsWaiting));
    }
}

public sealed class WaitGachaTop : BaseEvent
{
    /// <summary>
    /// Searches all views and not just the top one, so a view lying over the gacha does not count
    /// as leaving it.
    /// </summary>
    public static bool HasLeftGacha => !ViewDirector.Current.Views.Any(static view => view.Name == "TownGachaTop");

    /// <summary>
    /// Hear's default would give up when the view now on top ends, though the gacha may still lie
    /// below it. This gives up only once the gacha itself is gone.
    /// </summary>
    public override IEnumerator OnDoing() => Hear<GachaTopEnableMessage>(TownBroker.Current, isHopeless: () => HasLeftGacha);
}

public sealed class WaitCloseAllOpenUnitAvatarDialog : BaseEvent
{
    public override IEnumerator OnDoing()
    {
        // On another view there are no such dialogs to wait for, so the event is passed over.
        if (Expect<OpenUnitAvatarProperties>() is not null)
            yield return Hear<CloseAllDialogMessage>(Broker.Default);
    }
}
